namespace Vortane.Infrastructure;

/// <summary>
/// Tells the components beside it which object they work for. Content may name them; otherwise they are all the
/// <see cref="ObjectModuleComponent{T}"/>s of the same scene object.
/// </summary>
public abstract class ObjectModule<T> : SceneComponent
{
    [Authored] private ObjectModuleComponent<T>[] _components = [];

    public void Init(T obj)
    {
        // Here too, for a module may be told its object before it was ever active.
        Fill();
        foreach (var component in _components)
            component.Init(obj);
    }

    public void Deinit()
    {
        foreach (var component in _components)
            component.Deinit();
    }

    protected override void WhenCreated() => Fill();

    private void Fill()
    {
        if (_components.Length == 0)
            _components = [.. SceneObject.GetAll<ObjectModuleComponent<T>>()];
    }
}
