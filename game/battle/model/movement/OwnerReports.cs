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

    /// <summary>A hero stands no deeper below the ground: no shot would reach him there.</summary>
    private const float Deepest = 0.5f;

    /// <summary>Nor higher above it: no blow would reach him there.</summary>
    private const float Highest = 1;

    /// <summary>Seconds until the store is filled at once again, so that wrong reports are no way to go ahead.</summary>
    private const float RefillInterval = 5;

    private float _store = Tolerance;
    private float _refilledFor;
    private Vector3 _accepted;
    private Vector3 _stood;

    /// <summary>The walkable point nearest to where its client had it last.</summary>
    private Vector3? _footing;

    /// <summary>Metres that the server has moved the unit since the last step.</summary>
    private float _moved;

    private Vector3? _awaited;
    private float _awaitedFor;

    /// <summary>Somebody else reports from now on, or for the first time.</summary>
    public void Begin(Vector3 position)
    {
        _store = Tolerance;
        _refilledFor = 0;
        Stand(position);
        if (PositionHelper.TrySamplePosition(position, out var ground))
            _footing = ground;
        _awaited = null;
    }

    /// <summary>The server has put the unit there: what its client says until it follows is out of date.</summary>
    public void Await(Vector3 position)
    {
        if (_refilledFor >= RefillInterval)
            Begin(position);
        Stand(position);
        _awaited = position;
        _awaitedFor = 0;
    }

    /// <summary>Before each step of the physics.</summary>
    /// <param name="speed">Metres a second that the unit walks now; what else moves it here is seen from its way.</param>
    public void Step(Vector3 position, float speed, float seconds)
    {
        Follow(position);
        _store = Math.Min(_store + Math.Max(speed * seconds, _moved), Tolerance);
        _moved = 0;
        _awaitedFor += seconds;
        // Who can't walk gets nowhere by it either.
        if (speed > 0)
            _refilledFor += seconds;
    }

    /// <summary>Before a report is judged too: it puts the unit elsewhere, and the way that the server moved it until then counts.</summary>
    public void Follow(Vector3 position)
    {
        _moved += Vector3.Distance(position, _stood);
        _stood = position;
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
        if (!(way <= _store) || !PositionHelper.TrySamplePosition(position, out var ground) || position.Y - ground.Y is < -Deepest or > Highest)
            return ReportVerdict.Wrong;
        _store -= way;
        Stand(position);
        _footing = ground;
        return ReportVerdict.Right;
    }

    /// <summary>
    /// Whether the unit falls out of the world, and where it stood before. Only who walks through walls gets there; nobody
    /// could hurt him, so the battle would never be lost.
    /// </summary>
    public bool HasFallen(Vector3 position, out Vector3 footing)
    {
        footing = _footing ?? position;
        return position.Y < footing.Y - Deepest && !(PositionHelper.TrySamplePosition(position, out var ground) && position.Y >= ground.Y - Deepest);
    }

    /// <summary>The unit goes back to where its client had it last.</summary>
    public Vector3 Return() => _stood = _accepted;

    private void Stand(Vector3 position) => _accepted = _stood = position;
}

public enum ReportVerdict
{
    Right,
    Wrong,
    Late,
}
