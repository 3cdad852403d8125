namespace Vortane.Infrastructure;

/// <summary>
/// Tells other components which object they work for. Content can list them; otherwise these are all
/// <see cref="ObjectModuleComponent{T}"/>s on the same scene object.
/// </summary>
public abstract class ObjectModule<T> : SceneComponent
{
    [Authored, Fill(From.Own)] private ObjectModuleComponent<T>[]? _components;

    private ObjectModuleComponent<T>[] Components => _components ??= [.. SceneObject.GetAll<ObjectModuleComponent<T>>()];

    public void Init(T obj)
    {
        foreach (var component in Components)
            component.Init(obj);
    }

    public void Deinit()
    {
        foreach (var component in Components)
            component.Deinit();
    }
}
