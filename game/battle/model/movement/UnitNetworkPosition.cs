namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Keeps a unit in the same place on all sides, though each of them simulates it. The owner's client reports its
/// position, and the server sends it to the other clients; there the unit moves at once and its view glides after it.
/// </summary>
public sealed class UnitNetworkPosition : NetComponent
{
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

    /// <summary>
    /// On the server: null unless the unit belongs to a player on another machine. A host's own unit and the units of the AI are
    /// already where the server has them.
    /// </summary>
    private OwnerFollower? _ownerFollower;

    private ServerFollower? _serverFollower;
    private StuckCheck? _stuckCheck;
    private Routine? _checkRoutine;

    /// <summary>From the unit to its view, which catches up. If it turned with the unit, the view would jump.</summary>
    private Vector3 _behind;

    /// <summary>
    /// Seconds since the last position arrived that the view glides to. The next one arrives before the glide ends.
    /// </summary>
    private float _glided;

    /// <inheritdoc cref="ServerFollower.IsHeld"/>
    public bool IsHeld => _serverFollower is { IsHeld: true };

    /// <summary>The position that was sent or received last.</summary>
    internal Vector3 LastPosition { get; private set; }

    /// <summary>Applies a position from the server. On the server itself it does nothing.</summary>
    public void TeleportClientTo(Vector3 position, bool useLerp)
    {
        if (IsServer)
            return;
        // So that the owner does not report it back.
        LastPosition = position;
        if (Vector3.Distance(Transform.Position, position) >= _accuracy)
            Put(position, useLerp);
    }

    /// <summary>Moves the unit at once.</summary>
    /// <param name="glides">The view stays behind and catches up.</param>
    internal void Put(Vector3 position, bool glides)
    {
        var before = Transform.Position;
        Transform.Position = position;
        ShowBehind(glides && SceneObject.ActiveInScene ? _behind + before - position : Vector3.Zero);
        _glided = IsServer ? HostsLead : 0;
    }

    /// <summary>Reports the position of a unit to the server, from its owner.</summary>
    [Command]
    public void SendTeleportToServer(Vector3 position)
    {
        if (!Relay(position))
            _ownerFollower?.Receive(position);
    }

    /// <summary>Moves the unit at once on all clients, its owner's included.</summary>
    [ClientCall]
    public void SendTeleportToAllClient(Vector3 position)
    {
        if (Relay(position))
            _ownerFollower?.Await(position);
        else
            TeleportClientTo(position, useLerp: false);
    }

    /// <summary>Moves the unit on all clients, its owner's included; its view glides there.</summary>
    [ClientCall]
    public void SendTeleportToAllClientWithLerp(Vector3 position)
    {
        if (Relay(position))
            _ownerFollower?.Await(position);
        else
            TeleportClientTo(position, useLerp: true);
    }

    /// <summary>
    /// Sends the position to all clients but the owner's. If it is sent twice, the unit stays there, even if its input
    /// says that it walks.
    /// </summary>
    [ClientCall(ExceptOwner = true)]
    public void SendTeleportToOtherClient(Vector3 position)
    {
        if (Relay(position))
            return;
        _serverFollower?.Receive(position);
        TeleportClientTo(position, useLerp: true);
    }

    protected override void WhenServerStarts()
    {
        LastPosition = Transform.Position;
        _stuckCheck = new(_unitNetwork);
        _checkRoutine = this.Run(token => SyncPosition(_serverSyncInterval, SendTeleportToOtherClient, token));
    }

    protected override void WhenServerStops() => Stop();

    protected override void WhenClientStarts()
    {
        if (!IsClientOnly)
            return;
        LastPosition = Transform.Position;
        _serverFollower = IsLocalPlayer ? null : new(this, _unitNetwork, _accuracy);
        if (IsLocalPlayer)
            _checkRoutine = this.Run(token => SyncPosition(_clientSyncInterval, SendTeleportToServer, token));
    }

    protected override void WhenClientStops()
    {
        if (IsClientOnly)
            Stop();
    }

    protected override void FixedStep()
    {
        _serverFollower?.Step(World.Clock.FixedStep);
        _stuckCheck?.Step(World.Clock.FixedStep);
        var owner = NetObject.Owner is { IsLocal: false } remote ? remote : null;
        if (_ownerFollower?.Owner != owner)
            _ownerFollower = owner is null ? null : new(this, _unitNetwork, owner);
        _ownerFollower?.Step(World.Clock.FixedStep);
    }

    protected override void Frame()
    {
        if (_behind == Vector3.Zero)
            return;
        _glided += World.Clock.Delta;
        var left = 1 - Math.Clamp(_glided / _lerpDuration, 0, 1);
        // Above 60 frames a second, each frame does less. Otherwise the view would catch up in leaps.
        ShowBehind(_behind * MathF.Pow(left, Math.Min(World.Clock.Delta * 60, 1)));
    }

    private void Stop()
    {
        _checkRoutine?.Stop();
        ShowBehind(Vector3.Zero);
    }

    private void ShowBehind(Vector3 behind)
    {
        _behind = behind;
        _viewContainer.LocalPosition = _viewContainer.Parent!.SizeToLocal(behind);
    }

    /// <summary>
    /// Sends the unit's position while it moves, and once more when it stands: the other side may have let it walk on a
    /// little before it heard of the stop. The owner also sends it while something blocks the unit's way: on the server, it
    /// may have left already, and the unit would walk on there.
    /// </summary>
    private async Task SyncPosition(float interval, Action<Vector3> send, CancellationToken token)
    {
        for (var wasMoving = false; ;)
        {
            await Wait.Seconds(interval, token);
            var isWalking = _unitNetwork.CanMove && _unitNetwork.UnitNetworkInput.WantsToWalk;
            var isMoving = Vector3.Distance(Transform.Position, LastPosition) >= _accuracy || IsClientOnly && isWalking;
            var isStuck = _stuckCheck is { IsStuck: true };
            // Walking to and fro, it may be in the same place again. If that was sent twice, its copies would stop.
            if (isMoving || isStuck || wasMoving && !isWalking)
            {
                LastPosition = Transform.Position;
                send(LastPosition);
                // The second one holds the copies at once. They would walk on until the next check.
                if (isMoving && isStuck)
                    send(LastPosition);
                wasMoving = isMoving;
            }
        }
    }
}
