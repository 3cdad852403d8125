namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Keeps a unit in one place on all sides, though each of them simulates it. Its own client reports where it is, the
/// server tells the other clients; there the unit stands at once and its looks glide after it.
/// </summary>
public sealed class UnitNetworkPosition : NetComponent
{
    [Authored] private Transform _viewContainer = null!;

    /// <summary>The least way, in metres, that is worth telling.</summary>
    [Authored] private float _accuracy = 0.05f;

    /// <summary>Seconds in which the looks catch up.</summary>
    [Authored] private float _lerpDuration = 1;

    [Authored] private float _clientSyncInterval = 0.03f;
    [Authored] private float _serverSyncInterval = 0.3f;

    [Authored, Fill(From.Own)] private UnitNetwork _unitNetwork = null!;

    private readonly OwnerReports _reports = new();
    private Peer? _reporter;
    private Routine? _lerpRoutine;
    private Routine? _checkRoutine;
    private Vector3 _lastPosition;

    /// <summary>Seconds since the place to which the looks glide has come. The next one comes while they still do.</summary>
    private float _glided;

    /// <summary>Applies a place that came from the server. On the server itself it does nothing.</summary>
    public void TeleportClientTo(Vector3 position, bool useLerp)
    {
        if (IsServer || Vector3.Distance(Transform.Position, position) < _accuracy)
            return;
        // So that the owner does not report it back.
        _lastPosition = position;
        var seen = _viewContainer.Position;
        Transform.Position = position;
        if (!useLerp || !SceneObject.ActiveInScene)
        {
            _lerpRoutine?.Stop();
            _viewContainer.LocalPosition = Vector3.Zero;
            return;
        }

        _viewContainer.Position = seen;
        _glided = 0;
        if (_lerpRoutine is not { IsRunning: true })
            _lerpRoutine = this.Run(LerpViewToCurrentPosition);
    }

    /// <summary>The owner tells where his unit is.</summary>
    [Command]
    public void SendTeleportToServer(Vector3 position)
    {
        if (Relay(position))
            return;
        if (_reporter != NetObject.Owner)
        {
            _reporter = NetObject.Owner;
            _reports.Begin(Transform.Position);
        }

        var verdict = float.IsFinite(position.LengthSquared()) ? _reports.Judge(position) : ReportVerdict.Wrong;
        if (verdict == ReportVerdict.Right)
            Transform.Position = position;
        else if (verdict == ReportVerdict.Wrong)
            SendTeleportToAllClient(Transform.Position);
    }

    /// <summary>At once, the owner included.</summary>
    [ClientCall]
    public void SendTeleportToAllClient(Vector3 position)
    {
        if (Relay(position))
            _reports.Await(position);
        else
            TeleportClientTo(position, useLerp: false);
    }

    /// <summary>Gliding, the owner included.</summary>
    [ClientCall]
    public void SendTeleportToAllClientWithLerp(Vector3 position)
    {
        if (Relay(position))
            _reports.Await(position);
        else
            TeleportClientTo(position, useLerp: true);
    }

    [ClientCall(ExceptOwner = true)]
    public void SendTeleportToOtherClient(Vector3 position)
    {
        if (!Relay(position))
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
        _lastPosition = Transform.Position;
        if (IsLocalPlayer)
            _checkRoutine = this.Run(token => SyncPosition(_clientSyncInterval, SendTeleportToServer, token));
    }

    protected override void WhenClientStops()
    {
        if (!IsClientOnly)
            return;
        StopRoutines();
        _viewContainer.LocalPosition = Vector3.Zero;
    }

    protected override void FixedStep()
    {
        if (IsServer && _reporter is not null)
            _reports.Step(Transform.Position, UnitSpeedHelper.CalcMoveSpeed(_unitNetwork), World.Clock.FixedStep);
    }

    private void StopRoutines()
    {
        _checkRoutine?.Stop();
        _lerpRoutine?.Stop();
    }

    /// <summary>
    /// Tells of the unit's place while it moves, and once more when it stands: the other side may have let it walk on a
    /// little before it heard that it stopped.
    /// </summary>
    private async Task SyncPosition(float interval, Action<Vector3> action, CancellationToken token)
    {
        for (var wasMoving = false; ;)
        {
            await Wait.Seconds(interval, token);
            var isMoving = Vector3.Distance(Transform.Position, _lastPosition) >= _accuracy;
            if (isMoving || wasMoving)
            {
                _lastPosition = Transform.Position;
                action(_lastPosition);
            }

            wasMoving = isMoving;
        }
    }

    /// <summary>The unit stands in its new place at once, its looks stay behind and catch up.</summary>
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
