/*
 * Switches the body's collider on and off together with this component, which Totem enables for a
 * living totem and disables for a dead one. Radius and focus point can be read in either case.
 */
namespace Vortane.Core.Battle.Shared;

/// <summary>While it is disabled, nothing hits the totem.</summary>
public sealed class TotemPhysics : Component, ITotemPhysics
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] public CapsuleCollider BodyCollider = null!;

    [Authored] private Transform _focusPoint = null!;

    public Collider Collider => BodyCollider;

    public float BodyRadius => BodyCollider.Radius;

    public Vector3 FocusPoint => _focusPoint.Position;

    protected override void OnEnabled() => BodyCollider.SwitchedOn = true;

    protected override void OnDisabled() => BodyCollider.SwitchedOn = false;
}
