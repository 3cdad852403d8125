namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <summary>A place that notices which units are there and shows it.</summary>
public interface ICapturableArea<out TView, out TCapDetector> where TView : CapturableAreaView where TCapDetector : CapturingDetector
{
    TView View { get; }
    TCapDetector Capturing { get; }

    void Enable();
    void Disable();
}
