namespace Engine;

/// <summary>
/// Runs the installers of its scene or template: those on its own object first, then the listed ones, which are on
/// other objects or are assets. A scene with this component sleeps until <see cref="Install"/> is called, so the first
/// hooks of its components already find their services. The installers of a template run for each copy and bind
/// services for that copy only.
/// </summary>
public sealed class CompositionRoot : SceneComponent
{
    [Authored] private SceneInstaller[] _sceneInstallers = [];
    [Authored] private AssetInstaller[] _assetInstallers = [];

    public bool IsInstalled { get; private set; }

    /// <summary>
    /// Injects and runs each installer, then injects every component of the scene and wakes the scene. An exception
    /// aborts this and reaches the caller.
    /// </summary>
    public void Install(Container container)
    {
        if (IsInstalled)
            throw new InvalidOperationException($"{this} has installed already.");
        RunInstallers(container);
        if (SceneObject.Scene is not { IsAsleep: true } scene)
            return;
        for (var i = 0; i < scene.RootList.Count; i++)
            scene.RootList[i].InjectTree(container);
        scene.Wake();
    }

    /// <summary>Creates a container for the copy of a template, which is disposed with the copy.</summary>
    internal Container InstallOwn(Container parent)
    {
        var own = parent.CreateChild();
        Lifetime.Register(own.Dispose);
        RunInstallers(own);
        return own;
    }

    private void RunInstallers(Container container)
    {
        IsInstalled = true;
        foreach (var installer in SceneObject.GetAll<SceneInstaller>().Union(_sceneInstallers))
        {
            installer.SceneObject.Inject(installer, container);
            installer.Install(container);
        }

        foreach (var installer in _assetInstallers)
            container.Install(installer);
    }
}
