namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Judges what a unit's own client says about where the unit is. Time lets a store of metres grow as fast as the server
/// itself would let the unit go, and each step of the way is paid from it: so late and bunched reports pass, while nobody
/// gets faster by reporting more often.
/// </summary>
public sealed class OwnerReports
{
    /// <summary>The most metres in store: what a short hold-up on the line may cost.</summary>
    private const float Tolerance = 5;

    /// <summary>How near a report has to lie to where the server has put the unit, to show that its client knows.</summary>
    private const float NearTeleport = 2;

    /// <summary>Seconds in which its client has to follow; one that had a long frame just then may have run too far away to show it.</summary>
    private const float Patience = 2;

    private float _store = Tolerance;
    private Vector3 _accepted;
    private Vector3 _stood;
    private Vector3? _awaited;
    private float _awaitedFor;

    /// <summary>Somebody else reports from now on, or for the first time.</summary>
    public void Begin(Vector3 position)
    {
        _store = Tolerance;
        _accepted = _stood = position;
        _awaited = null;
    }

    /// <summary>The server has put the unit there: what its client says until it follows is out of date.</summary>
    public void Await(Vector3 position)
    {
        Begin(position);
        _awaited = position;
        _awaitedFor = 0;
    }

    /// <summary>Before each step of the physics.</summary>
    /// <param name="speed">Metres a second that the unit walks now; what else moves it here is seen from its way.</param>
    public void Step(Vector3 position, float speed, float seconds)
    {
        _store = Math.Min(_store + Math.Max(speed * seconds, Vector3.Distance(position, _stood)), Tolerance);
        _stood = position;
        _awaitedFor += seconds;
    }

    public ReportVerdict Judge(Vector3 position)
    {
        if (_awaited is { } place)
        {
            if (!(Vector3.Distance(place, position) <= NearTeleport))
                return _awaitedFor < Patience ? ReportVerdict.Late : ReportVerdict.Wrong;
            _awaited = null;
        }

        var way = Vector3.Distance(_accepted, position);
        if (!(way <= _store) || !PositionHelper.IsValidToMove(position))
            return ReportVerdict.Wrong;
        _store -= way;
        _accepted = _stood = position;
        return ReportVerdict.Right;
    }
}

public enum ReportVerdict
{
    Right,
    Wrong,
    Late,
}
