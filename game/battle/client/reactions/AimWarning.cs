namespace Vortane.Core.Battle.Client.Unit;

/// <summary>
/// Tells who takes aim. Where it stands it is seen and heard; and a pointer leads to it when it aims at this player from
/// outside the picture, for its line alone doesn't tell from which end the shot will come.
/// </summary>
public sealed class AimWarning : UnitNetworkComponent
{
    /// <summary>So far beside a hero the line may pass and still be meant for him: he runs faster than it follows.</summary>
    private const float Aside = 2;

    /// <summary>Active as long as the unit takes aim.</summary>
    [Authored] private SceneObject _sign = null!;

    [Authored] private Sprite _icon = null!;
    [Authored] private Color _color = Color.White;

    private UIPointerFacade _pointers = null!;
    private bool _isPointedTo;

    [Inject]
    public void ComponentConstructor(UIPointerFacade pointers) => _pointers = pointers;

    public override void Deinit()
    {
        Point(false);
        base.Deinit();
        if (this.Exists())
            _sign.Active = false;
    }

    /// <summary>A figure that bursts is gone at once, and nobody looks after the pointer any more.</summary>
    protected override void WhenDisabled()
    {
        Point(false);
        _sign.Active = false;
    }

    protected override void Frame()
    {
        var isAiming = !Unit.IsNullDestroyedOrDead() && Unit!.ShootingLogic.InProcess;
        _sign.Active = isAiming;
        // Once it points, it stays until the shot: it must not flicker while he runs out of the line and back.
        Point(isAiming && (_isPointedTo || IsMeant(LocalPlayerProvider.LocalPlayer)));
    }

    private bool IsMeant(NetObject? player)
    {
        if (!player.Exists())
            return false;
        var way = player.Transform.Position - Unit!.ShootPoint;
        var line = Unit.UnitNetworkInput.AimDirection;
        (way.Y, line.Y) = (0, 0);
        line = line.Normalized();
        var along = Vector3.Dot(way, line);
        return along > 0 && Vector3.Distance(way, line * along) < Aside;
    }

    private void Point(bool isOn)
    {
        if (isOn == _isPointedTo)
            return;
        _isPointedTo = isOn;
        if (isOn)
            _pointers.CreatePointer(_sign.Transform, new UIPointerData { Icon = _icon, Color = _color, Pulsation = true });
        else
            _pointers.RemovePointer(_sign.Transform);
    }
}
