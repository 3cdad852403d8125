namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Lets the server turn a unit on all sides, when it is spawned or moved elsewhere.</summary>
public sealed class UnitNetworkRotation : NetComponent
{
    [Authored, Fill(From.Own | From.Children)] private UnitNetworkInput _unitNetworkInput = null!;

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
        if (IsClientOnly)
            RotateTo(Transform.EulerAngles.Y);
    }
}
