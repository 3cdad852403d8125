namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// On the server: keeps a unit where its player's own machine has it, as far as that is possible. Each player who takes over the
/// unit gets another follower.
/// </summary>
internal sealed class OwnerFollower(UnitNetworkPosition position, UnitNetwork unit, Peer owner)
{
    /// <summary>
    /// Seconds until the client of a unit that was stunned or killed has heard of it; until then its reports count.
    /// </summary>
    private const float UntilPowerless = 0.5f;

    /// <summary>Seconds after a dodge or a throw in which its client reports where that has ended.</summary>
    private const float UntilSettled = 0.35f;

    private readonly OwnerReports _reports = new(unit.Position);

    /// <summary>Seconds. A new client knows at once whether the unit is stunned or dead.</summary>
    private float _powerlessFor = UntilPowerless;

    /// <summary>Seconds.</summary>
    private float _sinceReport;

    /// <summary>Seconds since a dodge or a throw has ended here; null when its client has reported a position since.</summary>
    private float? _unsettledFor;

    /// <summary>Its player joined in the middle of a dodge or a throw, and knows only where it began.</summary>
    private bool _isNewcomer = unit.UnitActionState.InProcess;

    /// <summary>
    /// The client reported an impossible position and is corrected in the next step. The correction goes to all
    /// clients, so many reports get only one.
    /// </summary>
    private bool _isAstray;

    public Peer Owner => owner;

    /// <summary>Takes a position that the owner reports.</summary>
    public void Receive(Vector3 place)
    {
        _sinceReport = 0;
        // A trap holds the unit, wherever its client has it. And no client of ours reports NaN: correcting it would let a
        // changed one run twice as fast.
        if (unit.UnitNetworkState.IsCaptured || !float.IsFinite(place.LengthSquared()))
            return;
        var verdict = _reports.Judge(unit.Position, place);
        _isAstray |= verdict == ReportVerdict.Wrong;
        if (verdict != ReportVerdict.Right)
            return;
        Put(place);
        _isAstray = false;
        _unsettledFor = null;
        _isNewcomer = false;
    }

    /// <inheritdoc cref="OwnerReports.Await"/>
    public void Await(Vector3 place) => _reports.Await(place);

    /// <summary>Called before each step of the physics.</summary>
    public void Step(float seconds)
    {
        if (_reports.HasFallen(unit.Position, out var footing))
        {
            Put(footing);
            _isAstray = true;
        }

        if (_isAstray)
            position.SendTeleportToAllClient(unit.Position);
        _isAstray = false;
        Settle(seconds);
        var state = unit.UnitNetworkState;
        _powerlessFor = state is { IsDead: false, BehaviourState: not BehaviourState.Stun } ? 0 : _powerlessFor + seconds;
        var speed = _powerlessFor < UntilPowerless ? UnitSpeedHelper.CalcMoveSpeed(unit) : 0;
        _reports.Step(unit.Position, speed, unit.UnitMovement.IsDriven, HeldUpFor, seconds);
        _sinceReport += seconds;
    }

    /// <summary>Reports arrive unevenly: without gliding a host would see the unit twitch.</summary>
    private void Put(Vector3 place) => position.Put(place, glides: position.IsClient);

    /// <summary>
    /// The seconds in which the line has held up reports. A walking unit sends them all the time; of a standing one, only a
    /// complete interruption is noticed.
    /// </summary>
    private float HeldUpFor => unit.UnitNetworkInput.WantsToWalk ? _sinceReport : (float)owner.Silence;

    /// <summary>
    /// A dodge can arrive together with the report of its end; then the unit here runs on from there. If it stands on its
    /// own machine, no more reports come, so it is put back to the last reported position.
    /// </summary>
    private void Settle(float seconds)
    {
        _unsettledFor = unit.UnitActionState.InProcess ? 0 : _unsettledFor + seconds;
        if (_isNewcomer && _unsettledFor > 0)
            position.SendTeleportToAllClient(unit.Position);
        else if (_unsettledFor >= UntilSettled)
            Put(_reports.Return());
        else
            return;
        _isNewcomer = false;
        _unsettledFor = null;
    }
}
