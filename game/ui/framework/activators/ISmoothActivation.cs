namespace Vortane.Core.UI;

/// <summary>Something that is shown and hidden with a fade.</summary>
public interface ISmoothActivation
{
    ISmoothActivator SmoothActivator { get; }
}
