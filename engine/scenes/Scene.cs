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
        RefreshRoots();
    }

    internal void RefreshRoots()
    {
        // Hooks may add, move or remove roots; those that live already are passed over.
        for (var i = 0; i < RootList.Count; i++)
        {
            var root = RootList[i];
            root.RefreshLive();
            if (i < RootList.Count && RootList[i] != root)
                i = -1;
        }
    }

    public override string ToString() => Name;
}
