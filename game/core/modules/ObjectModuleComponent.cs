namespace Vortane.Infrastructure;

/// <summary>A component that works for an object, which the <see cref="ObjectModule{T}"/> beside it sets.</summary>
public abstract class ObjectModuleComponent<T> : SceneComponent
{
    public abstract void Init(T obj);

    public abstract void Deinit();
}
