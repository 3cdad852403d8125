namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>A unit's way to its goal. It is calculated from time to time; in between the unit follows its points.</summary>
/// <param name="radius">The radius of its body: a wide unit keeps away from corners that others can pass.</param>
public sealed class UnitAIPathFinder(World world, float radius)
{
    private const int AreaMask = 1;
    private const float LongDistUpdateInterval = 1;
    private const float ShortDistUpdateInterval = 0.2f;
    private const float ShortDistance = 3;
    private const float Accuracy = 0.1f;
    private const float Grasp = 4;
    private const float Arrived = 0.3f;

    private readonly List<Vector3> _calculatedPath = [];
    private readonly WalkPath _navMeshPath = new();
    private Vector3 _myPos;
    private Vector3 _targetPos;
    private Vector3 _direction;
    private Vector3 _endPoint;

    /// <summary>Where the unit set out for the next point of its way.</summary>
    private Vector3 _legStart;

    /// <summary>The position of the goal when the way was last calculated.</summary>
    private Vector3 _askedTarget;

    private float _nextUpdateTime;
    private bool _isDirty;

    /// <summary>Along the ground, of length 1; zero without a way.</summary>
    public Vector3 Direction
    {
        get
        {
            Refresh();
            return _direction;
        }
    }

    /// <summary>The goal, on walkable ground.</summary>
    public Vector3 EndPoint
    {
        get
        {
            Refresh();
            return _endPoint;
        }
    }

    public bool HasPath => _calculatedPath.Count > 0;

    public void Update(Vector3 myPos, Vector3 targetPos)
    {
        if (myPos.Near(_myPos) && targetPos.Near(_targetPos))
            return;
        (_myPos, _targetPos, _isDirty) = (myPos, targetPos, true);
    }

    public void Update(Vector3 myPos)
    {
        if (myPos.Near(_myPos))
            return;
        (_myPos, _isDirty) = (myPos, true);
    }

    /// <summary>The next update calculates a new way.</summary>
    public void Reset() => (_nextUpdateTime, _isDirty) = (0, true);

    /// <summary>
    /// The unit is at the end of its way, but the target has moved on. Waiting for the next regular update, it would
    /// stand still there.
    /// </summary>
    private bool IsLeftBehind =>
        _calculatedPath.Count == 1
        && Vector2.DistanceSquared(_calculatedPath[0].CutY(), _myPos.CutY()) < Arrived * Arrived
        && Vector3.DistanceSquared(_askedTarget, _targetPos) > Arrived * Arrived;

    private void Refresh()
    {
        if (!_isDirty)
            return;
        var now = (float)world.Clock.Now;
        var isDue = now > _nextUpdateTime || IsLeftBehind;
        if (isDue && TryCalculate())
            _nextUpdateTime = now + (Vector3.Distance(_myPos, _targetPos) > ShortDistance ? LongDistUpdateInterval : ShortDistUpdateInterval);
        if (_calculatedPath.Count >= 2 && (IsAt(_calculatedPath[0], _myPos) || IsPast(_calculatedPath[0])))
        {
            _legStart = _calculatedPath[0];
            _calculatedPath.RemoveAt(0);
        }

        _direction = _calculatedPath.Count > 0 ? (_calculatedPath[0] - _myPos).CutY().InsertY(0).Normalized() : Vector3.Zero;
        // Stays set until the update is due: when neither the unit nor its target moves, nothing else would set it again.
        _isDirty = !isDue;
    }

    private bool TryCalculate()
    {
        _calculatedPath.Clear();
        _askedTarget = _targetPos;
        _legStart = _myPos;
        if (!PositionHelper.TrySamplePosition(_myPos, out var start, Grasp) || !PositionHelper.TrySamplePosition(_targetPos, out var end, Grasp))
            return false;
        Add(start);
        if (world.Paths.Find(start, end, AreaMask, _navMeshPath, radius) != PathResult.None)
        {
            foreach (var corner in _navMeshPath.Corners)
                Add(corner);
        }

        Add(end, isForced: true);
        _endPoint = end;
        return true;
    }

    private void Add(Vector3 point, bool isForced = false)
    {
        if (_calculatedPath.Count == 0 || !IsAt(_calculatedPath[^1], point))
            _calculatedPath.Add(point);
        else if (isForced)
            _calculatedPath[^1] = point;
    }

    /// <summary>Whether the unit is beside the point or beyond it: others may have pushed it past, and it would turn back.</summary>
    private bool IsPast(Vector3 point) => Vector2.Dot((point - _legStart).CutY(), (_myPos - point).CutY()) > 0;

    private static bool IsAt(Vector3 a, Vector3 b) => Math.Abs(a.X - b.X) < Accuracy && Math.Abs(a.Z - b.Z) < Accuracy;
}
