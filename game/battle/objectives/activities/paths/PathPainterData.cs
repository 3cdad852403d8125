/*
 * Holds the two ends, the line and the reused path object of one drawn way, and owns the line:
 * disposing it destroys the line's scene object.
 */
namespace Vortane.Core.Battle.Client.PathPainter;

/// <summary>One way that is drawn.</summary>
public sealed class PathPainterData(Transform local, Transform target, LineRenderer lineRenderer) : IDisposable
{
    public Transform Local { get; } = local;

    public Transform Target { get; } = target;

    public LineRenderer LineRenderer { get; } = lineRenderer;

    public WalkPath Path { get; } = new();

    public void SetVisible(bool visible) => LineRenderer.SwitchedOn = visible;

    public void Dispose() => LineRenderer.SceneObject.Destroy();
}
