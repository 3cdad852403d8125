namespace Vortane.Infrastructure;

/// <summary>A component that works for an object. The <see cref="ObjectModule{T}"/> on the same scene object sets it.</summary>
public abstract class ObjectModuleComponent<T> : SceneComponent
{
    public abstract void Init(T obj);

    public abstract void Deinit();
}
