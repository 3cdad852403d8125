namespace Vortane.Core.UI;

/// <summary>What comes and goes with a fade.</summary>
public interface ISmoothActivation
{
    ISmoothActivator SmoothActivator { get; }
}
