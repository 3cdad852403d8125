namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Keeps a unit in the same place on all sides, though each of them simulates it. The owner's client reports its
/// position, and the server sends it to the other clients; there the unit moves at once and its view glides after it.
/// </summary>
public sealed class UnitNetworkPosition : NetComponent
{
    /// <summary>Seconds without moving after which a unit that wants to walk counts as stuck.</summary>
    private const float UntilStuck = 0.1f;

    /// <summary>Seconds without input to walk after which it is released.</summary>
    private const float UntilFree = 0.5f;

    /// <summary>
    /// Seconds that a glide on a host is already under way when it begins: players report so often that it would hardly
    /// start otherwise.
    /// </summary>
    private const float HostsLead = 0.1f;

    [Authored] private Transform _viewContainer = null!;

    /// <summary>The shortest way, in metres, that is reported.</summary>
    [Authored] private float _accuracy = 0.05f;

    /// <summary>Seconds in which the view catches up.</summary>
    [Authored] private float _lerpDuration = 1;

    [Authored] private float _clientSyncInterval = 0.03f;
    [Authored] private float _serverSyncInterval = 0.3f;

    [Authored, Fill(From.Own)] private UnitNetwork _unitNetwork = null!;

    private OwnersWord? _ownersWord;
    private Routine? _lerpRoutine;
    private Routine? _checkRoutine;
    private Vector3 _lastPosition;

    /// <summary>
    /// Seconds since the last position arrived that the view glides to. The next one arrives before the glide ends.
    /// </summary>
    private float _glided;

    /// <summary>On the server: where the unit stands still. On a client: the last position that it received.</summary>
    private Vector3 _rest;

    /// <summary>Seconds for which it has stayed there; on a client, seconds without input to walk.</summary>
    private float _restsFor;

    /// <summary>
    /// On a client: the server has sent the same position twice, so the unit stands there, though its input says that
    /// it walks.
    /// </summary>
    public bool IsHeld { get; private set; }

    private OwnersWord OwnersWord => _ownersWord ??= new(this, _unitNetwork);

    private bool Walks => !_unitNetwork.UnitNetworkInput.Move.Near(Vector2.Zero);

    /// <summary>Applies a position from the server. On the server itself it does nothing.</summary>
    public void TeleportClientTo(Vector3 position, bool useLerp)
    {
        if (IsServer || Vector3.Distance(Transform.Position, position) < _accuracy)
            return;
        // So that the owner does not report it back.
        _lastPosition = position;
        Put(position, useLerp);
    }

    /// <summary>Moves the unit at once.</summary>
    /// <param name="glides">The view stays behind and catches up.</param>
    internal void Put(Vector3 position, bool glides)
    {
        var seen = _viewContainer.Position;
        Transform.Position = position;
        if (!glides || !SceneObject.ActiveInScene)
        {
            _lerpRoutine?.Stop();
            _viewContainer.LocalPosition = Vector3.Zero;
            return;
        }

        _viewContainer.Position = seen;
        _glided = IsServer ? HostsLead : 0;
        if (_lerpRoutine is not { IsRunning: true })
            _lerpRoutine = this.Run(LerpViewToCurrentPosition);
    }

    /// <summary>The owner reports where the unit is.</summary>
    [Command]
    public void SendTeleportToServer(Vector3 position)
    {
        if (!Relay(position))
            OwnersWord.Hear(position);
    }

    /// <summary>At once, the owner included.</summary>
    [ClientCall]
    public void SendTeleportToAllClient(Vector3 position)
    {
        if (Relay(position))
            OwnersWord.Await(position);
        else
            TeleportClientTo(position, useLerp: false);
    }

    /// <summary>Gliding, the owner included.</summary>
    [ClientCall]
    public void SendTeleportToAllClientWithLerp(Vector3 position)
    {
        if (Relay(position))
            OwnersWord.Await(position);
        else
            TeleportClientTo(position, useLerp: true);
    }

    [ClientCall(ExceptOwner = true)]
    public void SendTeleportToOtherClient(Vector3 position)
    {
        if (Relay(position) || !IsClientOnly)
            return;
        IsHeld = (IsHeld || Walks) && Vector3.Distance(position, _rest) < _accuracy;
        _rest = position;
        TeleportClientTo(position, useLerp: true);
    }

    protected override void WhenServerStarts()
    {
        _lastPosition = Transform.Position;
        _checkRoutine = this.Run(token => SyncPosition(_serverSyncInterval, SendTeleportToOtherClient, token));
    }

    protected override void WhenServerStops() => StopRoutines();

    protected override void WhenClientStarts()
    {
        if (!IsClientOnly)
            return;
        _lastPosition = _rest = Transform.Position;
        IsHeld = false;
        if (IsLocalPlayer)
            _checkRoutine = this.Run(token => SyncPosition(_clientSyncInterval, SendTeleportToServer, token));
    }

    protected override void WhenClientStops()
    {
        if (IsClientOnly)
            StopRoutines();
    }

    protected override void FixedStep()
    {
        if (IsClientOnly)
            Hold();
        if (!IsServer)
            return;
        (_rest, _restsFor) = Vector3.Distance(Transform.Position, _rest) < _accuracy ? (_rest, _restsFor + World.Clock.FixedStep) : (Transform.Position, 0);
        OwnersWord.Step(World.Clock.FixedStep);
    }

    private void Hold()
    {
        // A stuck unit stays held when its input pauses for a moment. One that leaps or is thrown is released.
        _restsFor = Walks ? 0 : _restsFor + World.Clock.FixedStep;
        IsHeld &= _restsFor < UntilFree && _unitNetwork.CanMove && _unitNetwork.UnitMovement.SwitchedOn;
        // In a crowd other units would push it away, for they don't stand quite where they do on the server.
        if (IsHeld && Vector3.Distance(Transform.Position, _rest) >= _accuracy)
            Transform.Position = _rest;
    }

    private void StopRoutines()
    {
        _checkRoutine?.Stop();
        _lerpRoutine?.Stop();
        _viewContainer.LocalPosition = Vector3.Zero;
    }

    /// <summary>
    /// Sends the unit's position while it moves, and once more when it stands: the other side may have let it walk on a
    /// little before it heard of the stop.
    /// </summary>
    private async Task SyncPosition(float interval, Action<Vector3> action, CancellationToken token)
    {
        for (var wasMoving = false; ;)
        {
            await Wait.Seconds(interval, token);
            var isMoving = Vector3.Distance(Transform.Position, _lastPosition) >= _accuracy;
            var isStuck = IsServer && _restsFor >= UntilStuck && Walks && _unitNetwork.CanMove;
            if (isMoving || wasMoving || isStuck)
            {
                _lastPosition = Transform.Position;
                action(_lastPosition);
            }

            // Sent twice, the same position means that the unit stands; otherwise the others would let it walk on.
            if (isMoving && isStuck)
                action(_lastPosition);
            wasMoving = isMoving;
        }
    }

    private async Task LerpViewToCurrentPosition(CancellationToken token)
    {
        while (_glided < _lerpDuration)
        {
            await Wait.EndOfFrame(token);
            _glided += World.Clock.Delta;
            _viewContainer.LocalPosition = Vector3.Lerp(_viewContainer.LocalPosition, Vector3.Zero, Math.Clamp(_glided / _lerpDuration, 0, 1));
        }

        _viewContainer.LocalPosition = Vector3.Zero;
    }
}
