namespace Vortane.Core.UI;

/// <summary>Something that stands on a canvas.</summary>
public interface IUIObject
{
    UiRect Transform { get; }
}
