namespace Engine;

/// <summary>A loaded scene, with the roots of its objects.</summary>
public sealed class Scene
{
    internal readonly List<SceneObject> RootList = [];

    internal Scene(World world, string name)
    {
        World = world;
        Name = name;
    }

    public World World { get; }

    public string Name { get; }

    public IReadOnlyList<SceneObject> Roots => RootList;

    public bool IsLoaded { get; internal set; } = true;

    /// <summary>
    /// A scene with a <see cref="CompositionRoot"/> sleeps until its installers have run: searches find its objects,
    /// but no hook runs, and physics and drawing ignore them.
    /// </summary>
    public bool IsAsleep { get; internal set; }

    internal void AddRoot(SceneObject root)
    {
        RootList.Add(root);
        root.SetScene(this);
    }

    internal void Wake()
    {
        IsAsleep = false;
        // A copy, because hooks can add roots, which wake by themselves.
        World.Scenes.Wake(RootList.ToArray());
    }

    /// <summary>
    /// Removes all roots now, the newest first. If a root's hook calls this, that root is skipped, because it is
    /// already being removed.
    /// </summary>
    internal void Clear()
    {
        while (RootList.FindLast(static root => !root.HasEnded) is { } root)
            root.Remove();
    }

    public override string ToString() => Name;
}
