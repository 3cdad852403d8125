namespace Vortane.Core.UI;

/// <summary>An element with a rectangle on a canvas.</summary>
public interface IUIObject
{
    UiRect Transform { get; }
}
