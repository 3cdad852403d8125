namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>While it is disabled, nothing hits the trap, and its cage holds no unit.</summary>
public sealed class TrapPhysics : Component, ITrapPhysics
{
    [Authored, Fill(From.Own | From.Children, inactive: true)] public BoxCollider BodyCollider = null!;

    /// <summary>Including that of the body.</summary>
    [Authored] public Collider[] Colliders = [];

    [Authored] private Transform _focusPoint = null!;

    public Collider Collider => BodyCollider;

    /// <summary>The full width, not half of it.</summary>
    public float BodyRadius => BodyCollider.Size.X;

    public Vector3 FocusPoint => _focusPoint.Position;

    protected override void OnEnabled() => Switch(true);

    protected override void OnDisabled() => Switch(false);

    private void Switch(bool on)
    {
        foreach (var collider in Colliders)
            collider.SwitchedOn = on;
    }
}
