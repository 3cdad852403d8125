namespace Vortane.Infrastructure;

/// <summary>A component that works for an object which it is told through the <see cref="ObjectModule{T}"/> beside it.</summary>
public abstract class ObjectModuleComponent<T> : SceneComponent
{
    public abstract void Init(T obj);

    public abstract void Deinit();
}
