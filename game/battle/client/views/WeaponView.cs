namespace Vortane.Core.Battle.Client;

/// <summary>A weapon in the hand of a unit.</summary>
public sealed class WeaponView : SceneComponent
{
    /// <summary>Where the hand holds it; the weapon's own origin unless it is set.</summary>
    [Authored] private Transform? _pivot;

    public Transform Pivot => _pivot ?? Transform;
}
