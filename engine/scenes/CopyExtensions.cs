namespace Engine;

/// <summary>
/// Copies of templates and of live objects. Without a pose the copy keeps the template's local placement; without
/// a parent it becomes a root of the active scene. Its hooks created and enabled have run when the call returns,
/// started comes with the loop.
/// </summary>
public static class CopyExtensions
{
    /// <summary>A plain copy: nothing is injected.</summary>
    public static SceneObject Copy(this World world, SceneObject template, Transform? parent = null, Pose? pose = null) =>
        world.Scenes.Copy(template, parent, pose, null);

    public static T Copy<T>(this World world, T template, Transform? parent = null, Pose? pose = null) where T : SceneComponent =>
        Root<T>(world.Scenes.Copy(template.SceneObject, parent, pose, null));

    /// <summary>A copy whose components, inactive ones too, are injected from the container before their first hook.</summary>
    public static SceneObject Copy(this Container container, SceneObject template, Transform? parent = null, Pose? pose = null) =>
        container.Resolve<World>().Scenes.Copy(template, parent, pose, container);

    public static T Copy<T>(this Container container, T template, Transform? parent = null, Pose? pose = null) where T : SceneComponent =>
        Root<T>(container.Copy(template.SceneObject, parent, pose));

    /// <summary>Adds a component and injects it before its first hook; the arguments are offered to its injection first.</summary>
    public static T Add<T>(this Container container, SceneObject target, params object[] arguments) where T : SceneComponent, new() =>
        (T)target.Add(new T(), component => target.Inject(component, container, arguments));

    /// <summary>Injects everything below an object, root first, inactive ones too.</summary>
    internal static void InjectTree(this SceneObject root, Container container)
    {
        for (var i = 0; i < root.ComponentList.Count; i++)
            root.Inject(root.ComponentList[i], container);
        for (var i = 0; i < root.ChildList.Count; i++)
            root.ChildList[i].InjectTree(container);
    }

    internal static void Inject(this SceneObject owner, SceneComponent component, Container container, params object[] arguments)
    {
        if (component.WasInjected)
            return;
        component.WasInjected = true;
        if (!container.NeedsInjection(component.GetType()))
            return;
        try
        {
            container.Inject(component, arguments);
        }
        catch (Exception failure)
        {
            throw new InvalidOperationException($"{owner.Path}: {component.GetType().Name} could not be injected. {failure.Message}", failure);
        }
    }

    private static T Root<T>(SceneObject copy) where T : SceneComponent
    {
        if (copy.Get<T>() is { } component)
            return component;
        copy.Destroy();
        throw new InvalidOperationException($"{copy.Name} has no {typeof(T).Name} on its root, so it can't be copied as one.");
    }
}
