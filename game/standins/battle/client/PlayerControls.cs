namespace Vortane.Core;

/// <summary>
/// Keys and mouse for the own unit: it walks where the keys say and looks there, or goes on looking where it looks while
/// the left button is down. It shoots and strikes by itself. Space dodges, R reloads.
/// </summary>
public sealed class PlayerControls : NetComponent
{
    [Authored, Fill(From.Own)] private UnitNetwork _unit = null!;

    private bool _wasDodging, _wasStriking, _wasReloading;

    protected override void Frame()
    {
        if (!IsLocalPlayer || !_unit.UnitNetworkState.IsInitialized)
            return;
        var input = _unit.UnitNetworkInput;
        var direction = new Vector2(
            Held("<Keyboard>/d", "<Keyboard>/rightArrow") - Held("<Keyboard>/a", "<Keyboard>/leftArrow"),
            Held("<Keyboard>/w", "<Keyboard>/upArrow") - Held("<Keyboard>/s", "<Keyboard>/downArrow"));
        var isHolding = World.Input.Read("<Mouse>/leftButton").X > 0;
        var yaw = isHolding || direction == Vector2.Zero ? input.YRotation : Angles.Wrap(-Angles.Signed(Vector2.UnitY, direction));
        if (yaw != input.YRotation)
            input.YRotation = yaw;
        var move = new Vector3(direction.X, 0, direction.Y).RotateY(-yaw).CutY();
        if (!move.Near(input.Move))
            input.Move = move;
        if (IsPressed("<Keyboard>/space", ref _wasDodging))
            input.ExecuteDodge();
        if (IsPressed("<Keyboard>/f", ref _wasStriking))
            input.ExecuteMeleeAttack();
        if (IsPressed("<Keyboard>/r", ref _wasReloading))
            input.ExecuteReloading();
    }

    private bool IsPressed(string key, ref bool was)
    {
        var before = was;
        was = World.Input.Read(key).X > 0;
        return was && !before;
    }

    private float Held(string key, string other) => Math.Max(World.Input.Read(key).X, World.Input.Read(other).X);
}
