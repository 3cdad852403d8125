/*
 * Pairs the picture of an area with the detector that watches it, so that one call switches both.
 * A caller that wants only one of them goes through View or Capturing, as the cart's task does.
 */
namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <inheritdoc cref="ICapturableArea{TView, TCapDetector}"/>
public class CapturableArea<TView, TCapDetector> : SceneComponent, ICapturableArea<TView, TCapDetector>
    where TView : CapturableAreaView where TCapDetector : CapturingDetector
{
    [field: Authored] public virtual TView View { get; private set; } = null!;

    [field: Authored] public virtual TCapDetector Capturing { get; private set; } = null!;

    public virtual void Enable()
    {
        View.Show();
        Capturing.Enable();
    }

    public virtual void Disable()
    {
        View.Hide();
        Capturing.Disable();
    }
}
