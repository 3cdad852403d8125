namespace Vortane.Infrastructure;

/// <summary>Changes a vector before it is applied to a transform; while switched off it changes nothing.</summary>
public abstract class Vector3Filter : Component
{
    public Vector3 Filter(Transform transform, Vector3 vector) => IsEnabled ? InnerFilter(transform, vector) : vector;

    protected abstract Vector3 InnerFilter(Transform transform, Vector3 vector);
}
