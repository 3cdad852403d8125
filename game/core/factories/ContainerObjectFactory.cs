/*
 * Turns each request into one of three container calls: Create for plain objects, Add for
 * components on an existing object, and Copy for templates. A position and a rotation travel
 * together as a Pose. Requests for a type on a copied SceneObject end in OnRoot, which looks the
 * type up on the copy.
 */
namespace Vortane.Infrastructure;

/// <summary>Makes objects through the container that has made this factory, so one from a battle knows the battle's services.</summary>
public sealed class ContainerObjectFactory(Container container) : IObjectFactory, IComponentFactory, ITemplateFactory
{
    private readonly Container _container = container;

    public T Instantiate<T>() => _container.Create<T>();

    public T Instantiate<T>(IEnumerable<object> ctorArgs) => _container.Create<T>([.. ctorArgs]);

    /// <summary>
    /// Implemented explicitly, because a public version would win over the template overload with
    /// its optional parent: a call with just a SceneObject would then add a component instead of
    /// making a copy.
    /// </summary>
    T IComponentFactory.Instantiate<T>(SceneObject target) => _container.Add<T>(target);

    T IComponentFactory.Instantiate<T>(SceneObject target, IEnumerable<object> ctorArgs) => _container.Add<T>(target, [.. ctorArgs]);

    public SceneObject Instantiate(SceneObject template, Transform? parent = null) => _container.Copy(template, parent);

    public SceneObject Instantiate(SceneObject template, Vector3 position, Quaternion rotation, Transform? parent = null) =>
        _container.Copy(template, parent, new Pose(position, rotation));

    public T Instantiate<T>(SceneObject template, Transform? parent = null) where T : class => OnRoot<T>(Instantiate(template, parent));

    public T Instantiate<T>(SceneObject template, Vector3 position, Quaternion rotation, Transform? parent = null) where T : class =>
        OnRoot<T>(Instantiate(template, position, rotation, parent));

    /// <summary>
    /// The template is itself a component, so Copy returns the result directly and no lookup on the
    /// root is needed.
    /// </summary>
    public T Instantiate<T>(T template, Transform? parent = null) where T : SceneComponent => _container.Copy(template, parent);

    public T Instantiate<T>(T template, Vector3 position, Quaternion rotation, Transform? parent = null) where T : SceneComponent =>
        _container.Copy(template, parent, new Pose(position, rotation));

    private static T OnRoot<T>(SceneObject copy) where T : class
    {
        if (copy.TryGet<T>(out var found))
            return found;
        // The copy already exists at this point; without this, a failed request would leave it
        // behind.
        copy.Destroy();
        throw new InvalidOperationException($"{copy.Name} has no {typeof(T).Name} on its root, so it can't be made as one.");
    }
}
