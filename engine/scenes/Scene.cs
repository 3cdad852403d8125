namespace Engine;

/// <summary>One loaded scene: the roots of its objects.</summary>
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
    /// A scene that brings installers sleeps: lookups find its objects, but no hook runs, nothing collides and
    /// nothing is drawn until its <see cref="CompositionRoot"/> has installed.
    /// </summary>
    public bool IsAsleep { get; internal set; }

    internal void Take(SceneObject root)
    {
        RootList.Add(root);
        root.SetScene(this);
    }

    internal void Wake()
    {
        IsAsleep = false;
        // A copy, for hooks may add roots: those wake by themselves.
        World.Scenes.Wake(RootList.ToArray());
    }

    /// <summary>
    /// Removes all roots now, the newest first. A root whose hook calls this is being removed
    /// already and is passed over.
    /// </summary>
    internal void Clear()
    {
        while (RootList.FindLast(static root => !root.HasEnded) is { } root)
            root.Remove();
    }

    public override string ToString() => Name;
}
