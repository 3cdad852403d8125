namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// Judges what a unit's own client reports about the unit's position. An allowance of metres grows with time, as fast
/// as the server itself would let the unit move, and each reported step is paid from it: so late and bunched reports
/// pass, while frequent reports make no unit faster.
/// </summary>
/// <param name="start">Where the unit is when its client begins to report.</param>
public sealed class OwnerReports(Vector3 start)
{
    /// <summary>The largest allowance in metres on a working line: enough for short delays.</summary>
    private const float Tolerance = 5;

    /// <summary>
    /// While the line holds up reports, players run on. For so many seconds, the allowance grows with their way; the reports
    /// come later, one after the other.
    /// </summary>
    private const float LongestInterruption = 2;

    /// <summary>How near a report has to be to where the server has put the unit, to show that its client has followed.</summary>
    private const float NearTeleport = 2;

    /// <summary>
    /// Seconds in which reports from elsewhere are ignored as late. Then the client is corrected: after a long frame,
    /// it may have run on too far to count as near.
    /// </summary>
    private const float Patience = 2;

    /// <summary>The largest depth of a hero below the ground, in metres: no shot would reach a deeper one.</summary>
    private const float Deepest = 0.5f;

    /// <summary>The largest height of a hero above the ground, in metres: no blow would reach a higher one.</summary>
    private const float Highest = 1;

    /// <summary>A hero this near to the walkable ground, in metres, still sticks out of a wall.</summary>
    private const float NearGround = 0.5f;

    /// <summary>The height in metres at which walls hide a hero. Behind lower ones shots still reach him.</summary>
    private const float ChestHeight = 1;

    /// <summary>
    /// Seconds until the allowance may be refilled at once again, so that wrong reports can't be used to get ahead.
    /// </summary>
    private const float RefillInterval = 5;

    private float _store = Tolerance;
    private float _refilledFor;
    private Vector3 _accepted = start;
    private Vector3 _stood = start;

    /// <summary>
    /// The walkable point nearest to the last accepted report. Before the first one, it may be far away: a player can come back to a
    /// hero that is falling.
    /// </summary>
    private Vector3? _footing = PositionHelper.TrySamplePosition(start, out var ground, float.PositiveInfinity) ? ground : null;

    /// <summary>Metres that the server has moved the unit since the last step.</summary>
    private float _moved;

    private Vector3? _awaited;
    private float _awaitedFor;

    /// <summary>
    /// Called when the server has put the unit somewhere: reports are out of date until its client follows.
    /// </summary>
    public void Await(Vector3 position)
    {
        // Its client may go on from where the server has let the unit walk, so that way counts as reported.
        _store = Math.Max(_store - Way(_accepted, _stood), 0);
        if (_refilledFor >= RefillInterval)
            (_store, _refilledFor) = (Tolerance, 0);
        Stand(position);
        _awaited = position;
        _awaitedFor = 0;
    }

    /// <summary>Called before each step of the physics.</summary>
    /// <param name="speed">
    /// Metres a second that the unit can walk now; other movement by the server is measured from its position.
    /// </param>
    /// <param name="isDriven">
    /// Whether an action or an ability moves the unit. Otherwise, only walls and other units push it faster than it walks, and
    /// its client could report it inside them again and again.
    /// </param>
    /// <param name="heldUpFor">Seconds in which the line has held up reports.</param>
    public void Step(Vector3 position, float speed, bool isDriven, float heldUpFor, float seconds)
    {
        Follow(position);
        var limit = Tolerance + speed * Math.Min(heldUpFor, LongestInterruption);
        _store = Math.Max(Math.Min(_store + Math.Max(speed * seconds, isDriven ? _moved : 0), limit), _store);
        _moved = 0;
        _awaitedFor += seconds;
        // A unit that can't walk earns no refill.
        if (speed > 0)
            _refilledFor += seconds;
    }

    /// <param name="position">Where the server has the unit.</param>
    /// <param name="reported">Where its client has it.</param>
    public ReportVerdict Judge(Vector3 position, Vector3 reported)
    {
        // The report may replace the position, so what the server moved the unit until then is counted first.
        Follow(position);
        if (_awaited is { } place)
        {
            if (!(Vector3.Distance(place, reported) <= NearTeleport))
                return _awaitedFor < Patience ? ReportVerdict.Late : ReportVerdict.Wrong;
            _awaited = null;
        }

        var way = Way(_accepted, reported);
        if (!(way <= _store) || !PositionHelper.TrySamplePosition(reported, out var ground) || reported.Y - ground.Y is < -Deepest or > Highest
            || IsInWall(reported, ground))
            return ReportVerdict.Wrong;
        _store -= way;
        Stand(reported);
        _footing = ground;
        return ReportVerdict.Right;
    }

    /// <summary>
    /// Whether the unit falls out of the world, and where it stood before. Only a unit that walks through walls gets
    /// there; nothing could hurt it, so the battle would never be lost.
    /// </summary>
    public bool HasFallen(Vector3 position, out Vector3 footing)
    {
        footing = _footing ?? position;
        return position.Y < footing.Y - Deepest && !(PositionHelper.TrySamplePosition(position, out var ground) && position.Y >= ground.Y - Deepest);
    }

    /// <summary>Puts the unit back to the last accepted report.</summary>
    public Vector3 Return() => _stood = _accepted;

    /// <summary>Whether a wall hides the hero from everybody who walks: nothing could hurt him there.</summary>
    private static bool IsInWall(Vector3 reported, Vector3 ground)
    {
        var way = (reported - ground) with { Y = 0 };
        return way.Length() > NearGround
            && World.Current.Physics.Ray(ground + Vector3.UnitY * ChestHeight, way, way.Length(), out _, BattleLayers.Walls);
    }

    /// <summary>Without the height: a unit that is reported in the air again and again would earn metres by falling.</summary>
    private static float Way(Vector3 from, Vector3 to) => Vector3.Distance(from, to with { Y = from.Y });

    private void Follow(Vector3 position)
    {
        _moved += Way(_stood, position);
        _stood = position;
    }

    private void Stand(Vector3 position) => _accepted = _stood = position;
}

public enum ReportVerdict
{
    Right,
    Wrong,
    Late,
}
