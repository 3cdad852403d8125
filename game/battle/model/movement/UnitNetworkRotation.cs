namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Lets the server turn a unit on all sides, when it is spawned or moved elsewhere. On a client, the views of other
/// players' heroes and of robots follow their turns evenly.
/// </summary>
public sealed class UnitNetworkRotation : NetComponent
{
    [Authored, Fill(From.Own | From.Children)] private UnitNetworkInput _unitNetworkInput = null!;
    [Authored, Fill(From.Own)] private UnitNetwork _unit = null!;

    /// <summary>Only on a client.</summary>
    private EvenTurn? _turn;

    /// <summary>A rotation from the server was applied.</summary>
    [field: Authored] public SceneEvent RotationSet { get; private set; } = new();

    /// <summary>On the server; elsewhere it does nothing.</summary>
    public void SetRotation(float yRotation)
    {
        if (!IsServer)
            return;
        RotateTo(yRotation);
        SendRotationToAllClient(yRotation);
    }

    /// <summary>The input is set too, so that the unit does not turn back.</summary>
    public void RotateTo(float yRotation)
    {
        Transform.EulerAngles = Transform.EulerAngles with { Y = yRotation };
        _turn?.Set(yRotation);
        // Only a unit's own client may report where it looks.
        if (IsServer || IsLocalPlayer)
            _unitNetworkInput.YRotation = yRotation;
        RotationSet.Invoke();
    }

    [ClientCall]
    public void SendRotationToAllClient(float yRotation)
    {
        if (!Relay(yRotation) && IsClientOnly)
            RotateTo(yRotation);
    }

    protected override void WhenServerStarts() => SetRotation(Transform.EulerAngles.Y);

    protected override void WhenClientStarts()
    {
        if (!IsClientOnly)
            return;
        _turn ??= new(World);
        RotateTo(Transform.EulerAngles.Y);
    }

    protected override void Frame()
    {
        if (!IsClientOnly || _turn is null)
            return;
        var view = _unit.ViewSpawner.ViewContainer;
        var yaw = view.Parent!.EulerAngles.Y;
        // A dodge, or the reaction to a hit, begins at once.
        if (IsLocalPlayer || _unit.UnitActionState.InProcess)
            _turn.Set(yaw);
        else
            _turn.Follow(yaw);
        view.LocalRotation = Angles.FromEuler(new(0, _turn.Yaw - yaw, 0));
    }
}
