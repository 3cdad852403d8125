/*
 * Lets a sphere collider set the reach of the detector, and switches it on before the first check
 * and off before the catcher is emptied.
 */
namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <inheritdoc/>
public sealed class RoundCapturingDetector : CapturingDetector
{
    /// <summary>The collider of the catcher.</summary>
    [field: Authored] public SphereCollider Collider { get; set; } = null!;

    public float Radius
    {
        // Without a collider the radius reads as 0, but setting it needs one.
        get => Collider.OrNull()?.Radius ?? 0;
        set => Collider.Radius = value;
    }

    protected override void EnableInternal() => Collider.SwitchedOn = true;

    protected override void DisableInternal() => Collider.SwitchedOn = false;
}
