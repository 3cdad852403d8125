namespace Engine;

/// <summary>
/// Runs the installers of its scene or template: those on its own object, in their order, then those that it
/// lists because they stand elsewhere. A scene that has one sleeps until <see cref="Install"/> is called, so its
/// components find their services in the very first hook. The installers of a template run for each copy and
/// bind for that copy alone.
/// </summary>
public sealed class CompositionRoot : SceneComponent
{
    [Authored] private SceneInstaller[] _sceneInstallers = [];
    [Authored] private AssetInstaller[] _assetInstallers = [];

    public bool IsInstalled { get; private set; }

    /// <summary>
    /// Runs the installers into the container, each injected first; then injects every component of the scene and
    /// wakes it. The first failure ends it and reaches the caller.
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

    /// <summary>Gives the copy of a template a container of its own, which ends with it.</summary>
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
