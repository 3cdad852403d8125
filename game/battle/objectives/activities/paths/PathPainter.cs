namespace Vortane.Core.Battle.Client.PathPainter;

/// <summary>Draws the ways between the player and the targets on the ground. It does nothing while there are no ways.</summary>
public sealed class PathPainter : SceneComponent
{
    /// <summary>Seconds between two drawings.</summary>
    [Authored] public float DrawInterval;

    [Authored] public Vector3 Offset;
    [Authored] public float Width = 1;
    [Authored] public SceneEvent<LineRenderer> Drawn = new();

    [Authored] private LineRenderer _lineRendererTemplate = null!;

    /// <summary>Only ways whose ends lie between these two distances are shown.</summary>
    [Authored] private bool _hasConditionsDistance;
    [Authored] private float _maxDistance;
    [Authored] private float _minDistance;

    private readonly Dictionary<Transform, PathPainterData> _datas = [];
    private float _timeToDraw;

    /// <summary>A target that already has a line keeps it.</summary>
    public void SetTarget(Transform? local, Transform? target)
    {
        if (!local.Exists() || !target.Exists() || _datas.ContainsKey(target))
            return;
        _datas.Add(target, new PathPainterData(local, target, World.Copy(_lineRendererTemplate, Transform)));
        SwitchedOn = true;
    }

    public void RemoveTarget(Transform target)
    {
        if (!_datas.Remove(target, out var data))
            return;
        data.Dispose();
        SwitchedOn = _datas.Count > 0;
    }

    protected override void WhenCreated() => SwitchedOn = _datas.Count > 0;

    protected override void FixedStep()
    {
        _timeToDraw -= World.Clock.FixedStep;
        if (_timeToDraw > 0)
            return;
        foreach (var data in _datas.Values)
        {
            if (data.Local.Exists())
                Refresh(data);
        }

        _timeToDraw = DrawInterval;
    }

    private void Refresh(PathPainterData data)
    {
        if (!data.Target.Exists())
        {
            data.SetVisible(false);
            return;
        }

        World.Paths.Find(data.Target.Position, data.Local.Position, PositionHelper.NavMeshAreas, data.Path);
        var isShown = IsInDistance(data.Path.Corners);
        if (isShown)
            Draw(data.LineRenderer, data.Path.Corners);
        data.SetVisible(isShown);
    }

    private bool IsInDistance(List<Vector3> corners)
    {
        if (!_hasConditionsDistance || corners.Count < 2)
            return true;
        var distance = Vector3.DistanceSquared(corners[0], corners[^1]);
        return distance >= _minDistance * _minDistance && distance <= _maxDistance * _maxDistance;
    }

    private void Draw(LineRenderer line, List<Vector3> corners)
    {
        if (corners.Count < 2)
            return;
        line.StartWidth = line.EndWidth = Width;
        line.Points.Clear();
        foreach (var corner in corners)
            line.Points.Add(CalcPosition(corner));
        Drawn.Invoke(line);
    }

    /// <summary>The line renderer is rotated to lie flat, so its third axis is the height.</summary>
    private Vector3 CalcPosition(Vector3 corner) => new(corner.X + Offset.Z, corner.Z + Offset.X, corner.Y - Offset.Y);
}
