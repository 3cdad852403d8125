namespace Vortane.Infrastructure;

/// <summary>Changes a vector that is meant for a transform; switched off it lets everything through.</summary>
public abstract class Vector3Filter : Component
{
    public Vector3 Filter(Transform transform, Vector3 vector) => IsEnabled ? InnerFilter(transform, vector) : vector;

    protected abstract Vector3 InnerFilter(Transform transform, Vector3 vector);
}
