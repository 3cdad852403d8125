namespace Vortane.Core.Battle.Client.Unit;

/// <summary>
/// Shows which unit is taking aim. The sign can be seen and heard; a pointer leads to the unit when it aims at the
/// local player from outside the picture, because the line alone doesn't show from which end the shot will come.
/// </summary>
public sealed class AimWarning : UnitNetworkComponent
{
    /// <summary>
    /// The distance in metres from the line at which a hero still counts as the target: heroes run faster than the line
    /// follows.
    /// </summary>
    private const float Aside = 2;

    /// <summary>Active while the unit takes aim.</summary>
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

    /// <summary>Removes the pointer: a view that bursts disappears at once, and nothing else would remove it then.</summary>
    protected override void WhenDisabled()
    {
        Point(false);
        _sign.Active = false;
    }

    protected override void Frame()
    {
        var isAiming = !Unit.IsNullDestroyedOrDead() && Unit!.ShootingLogic.InProcess;
        _sign.Active = isAiming;
        // Once the pointer is shown, it stays until the shot: it must not flicker while the player runs out of the line
        // and back.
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
