namespace Engine;

/// <summary>
/// Copies templates and live objects. Without a pose, the copy keeps the template's local position and rotation;
/// without a parent, it becomes a root of the active scene. WhenCreated and WhenEnabled have run when the call returns;
/// WhenStarted follows before the first step or frame.
/// </summary>
public static class CopyExtensions
{
    /// <summary>Copies without injecting anything.</summary>
    public static SceneObject Copy(this World world, SceneObject template, Transform? parent = null, Pose? pose = null) =>
        world.Scenes.Copy(template, parent, pose, null);

    public static T Copy<T>(this World world, T template, Transform? parent = null, Pose? pose = null) where T : SceneComponent =>
        CopyWith(template, world.Scenes, parent, pose, null);

    /// <summary>Copies and injects all components, including inactive ones, before their first hook.</summary>
    public static SceneObject Copy(this Container container, SceneObject template, Transform? parent = null, Pose? pose = null) =>
        container.Resolve<World>().Scenes.Copy(template, parent, pose, container);

    public static T Copy<T>(this Container container, T template, Transform? parent = null, Pose? pose = null) where T : SceneComponent =>
        CopyWith(template, container.Resolve<World>().Scenes, parent, pose, container);

    /// <summary>Adds a component and injects it before its first hook. The arguments take precedence over services.</summary>
    public static T Add<T>(this Container container, SceneObject target, params object[] arguments) where T : SceneComponent, new() =>
        (T)target.Add(new T(), component => target.Inject(component, container, arguments));

    /// <summary>Injects an object and everything below it, root first, inactive ones too.</summary>
    internal static void InjectTree(this SceneObject root, Container container)
    {
        if (root.Get<CompositionRoot>() is { IsInstalled: false } own)
            container = own.InstallOwn(container);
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

    /// <summary>
    /// Copies the component's whole object and returns the copy of this component, not of another one of the same type.
    /// </summary>
    private static T CopyWith<T>(T template, Scenes scenes, Transform? parent, Pose? pose, Container? container) where T : SceneComponent
    {
        if (!template.Exists() || template.IsDoomed)
            throw new InvalidOperationException($"There is nothing to copy: the {typeof(T).Name} does not exist.");
        var place = template.SceneObject.ComponentList.TakeWhile(other => other != template).Count(other => !other.IsDoomed);
        return (T)scenes.Copy(template.SceneObject, parent, pose, container).ComponentList[place];
    }
}
