namespace Engine;

/// <summary>The scenes of a world. Loads and unloads them, finds objects in them and removes destroyed objects.</summary>
public sealed class Scenes
{
    private readonly World _world;
    private readonly List<Scene> _loaded = [];
    private readonly List<ISceneThing> _doomed = [];
    private readonly List<(ISceneThing Thing, double At)> _later = [];
    private readonly Stack<Copier> _copiers = new();

    internal Scenes(World world)
    {
        _world = world;
        Kept = new Scene(world, "kept");
        _loaded.Add(Kept);
    }

    /// <summary>All loaded scenes. The first one contains the roots that survive every load.</summary>
    public IReadOnlyList<Scene> Loaded => _loaded;

    /// <summary>The scene to which new roots are added.</summary>
    public Scene? Active
    {
        get;
        set => field = value is null or { IsLoaded: true } ? value : throw new InvalidOperationException($"The scene {value} has been unloaded; it can't become the active one.");
    }

    /// <summary>The scene with the roots that survive every load.</summary>
    public Scene Kept { get; }

    // ---- loading

    /// <summary>
    /// Loads a scene by its address. Code that awaits this continues before WhenStarted of the scene's components. A
    /// scene with a <see cref="CompositionRoot"/> sleeps until its installers have run. If loading fails, this throws
    /// an exception and nothing of the new scene remains.
    /// </summary>
    public async Task<Scene> Load(string address, SceneLoad mode = SceneLoad.Single, bool setActive = true, IProgress<float>? progress = null, CancellationToken token = default)
    {
        var asset = await _world.Content.Load<SceneAsset>(address, progress, token);
        token.ThrowIfCancellationRequested();
        return Create(asset, mode, setActive);
    }

    /// <summary>Creates a scene from an asset that has already been read.</summary>
    public Scene Create(SceneAsset asset, SceneLoad mode = SceneLoad.Single, bool setActive = true)
    {
        var scene = new Scene(_world, asset.Name);
        var roots = new SceneObject[asset.Roots.Count];
        Copy([.. asset.Roots], roots);
        if (mode == SceneLoad.Single)
        {
            // The first scene contains the roots that survive every load.
            while (_loaded.Count > 1)
                Close(_loaded[^1]);
        }

        _loaded.Add(scene);
        if (setActive || Active is null)
            Active = scene;
        foreach (var root in roots)
        {
            scene.AddRoot(root);
            scene.IsAsleep |= root.GetBelow<CompositionRoot>(inactive: true) is not null;
        }

        _world.Network.AddSceneObjects(asset.Address, roots);
        if (!scene.IsAsleep)
            Inject(scene, roots);
        foreach (var root in roots)
            root.IsReady = true;
        if (!scene.IsAsleep)
            scene.Wake();
        return scene;
    }

    private void Inject(Scene scene, SceneObject[] roots)
    {
        try
        {
            foreach (var root in roots)
                root.InjectTree(_world.Container);
        }
        catch
        {
            Close(scene);
            throw;
        }
    }

    /// <summary>Removes a scene with all its objects now. A second call only logs a warning.</summary>
    public void Unload(Scene scene)
    {
        if (scene == Kept)
            throw new InvalidOperationException("The scene of objects that are kept through loads can't be unloaded; destroy the objects.");
        if (!scene.IsLoaded)
            _world.Log.Warning($"The scene {scene} is not loaded any more.");
        else
            Close(scene);
    }

    /// <summary>Moves a root out of its scene, so that it survives every load.</summary>
    public void KeepThroughLoads(SceneObject root)
    {
        if (root.Parent is not null)
            throw new InvalidOperationException($"{root.Path} has a parent; only a root can be kept through loads.");
        if (root.Scene == Kept)
            return;
        root.Unlink();
        Kept.AddRoot(root);
        root.RefreshLive();
    }

    private void Close(Scene scene)
    {
        scene.Clear();
        scene.IsLoaded = false;
        _loaded.Remove(scene);
        if (Active == scene)
            Active = _loaded.Count > 1 ? _loaded[^1] : null;
    }

    internal void AddRoot(SceneObject root) => (Active ?? Kept).AddRoot(root);

    // ---- waking up

    /// <summary>The objects whose components have been created, or are being created, but not yet enabled.</summary>
    internal List<SceneObject> Waking { get; } = [];

    /// <summary>
    /// Wakes trees: calls WhenCreated of all components first, then WhenEnabled in the same order. Hooks can wake other
    /// objects and move waiting ones; none is forgotten.
    /// </summary>
    internal void Wake(params ReadOnlySpan<SceneObject> trees)
    {
        var first = Waking.Count;
        foreach (var tree in trees)
            tree.CreateTree();
        for (var i = first; i < Waking.Count; i++)
            Waking[i].Enable();
        Waking.RemoveRange(first, Waking.Count - first);
    }

    // ---- copying

    internal void Copy(ReadOnlySpan<SceneObject> templates, Span<SceneObject> copies)
    {
        // A constructor can start another copy meanwhile, which needs a copier of its own.
        var copier = _copiers.Count > 0 ? _copiers.Pop() : new Copier();
        copier.Copy(templates, copies, _world);
        _copiers.Push(copier);
    }

    /// <param name="container">Injects the copy. Without a container, nothing is injected.</param>
    internal SceneObject Copy(SceneObject template, Transform? parent, Pose? pose, Container? container)
    {
        if (!template.Exists())
            throw new InvalidOperationException("There is nothing to copy: the template does not exist.");
        SceneObject copy = null!;
        Copy(new ReadOnlySpan<SceneObject>(in template), new Span<SceneObject>(ref copy));
        parent ??= container is null ? null : container.TryResolve<DefaultParent>()?.Transform.OrNull();
        if (parent is null)
            AddRoot(copy);
        else
            copy.Place(parent.SceneObject);
        if (pose is { } placed)
            copy.Transform.SetPose(placed.Position, placed.Rotation);
        try
        {
            if (container is not null)
                copy.InjectTree(container);
        }
        catch
        {
            copy.Remove();
            throw;
        }

        copy.IsReady = true;
        copy.RefreshLive();
        return copy;
    }

    // ---- finding

    /// <summary>All active components of a class or interface, scene by scene, parent before child.</summary>
    public List<T> All<T>(bool inactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in _loaded)
        {
            foreach (var root in scene.RootList)
                Collect(root, found, inactive);
        }

        return found;
    }

    public T? First<T>() where T : class => All<T>() is [var first, ..] ? first : null;

    /// <summary>
    /// The only component of this type, which may be inactive. If there are none or several, this throws an exception.
    /// </summary>
    public T Single<T>() where T : class
    {
        var found = All<T>(inactive: true);
        return found.Count == 1 ? found[0] : throw new InvalidOperationException(
            $"The loaded scenes ({string.Join(", ", _loaded)}) should hold exactly one {typeof(T).Name}, but hold {found.Count}{(found.Count == 0 ? "" : ": " + string.Join(", ", found))}.");
    }

    /// <summary>Finds an active object by its name or, with "a/b", an object below it.</summary>
    public SceneObject? FindByName(string name)
    {
        var slash = name.IndexOf('/');
        var found = FindObject(slash < 0 ? name : name[..slash], static (o, wanted) => o.Name == wanted);
        return slash < 0 ? found : found?.Find(name[(slash + 1)..]);
    }

    /// <summary>The first active object with a tag, or null.</summary>
    public SceneObject? FindByTag(string tag) => FindObject(tag, static (o, wanted) => o.Tag == wanted);

    private SceneObject? FindObject(string word, Func<SceneObject, string, bool> fits)
    {
        foreach (var scene in _loaded)
        {
            foreach (var root in scene.RootList)
            {
                if (Search(root) is { } found)
                    return found;
            }
        }

        return null;

        SceneObject? Search(SceneObject o)
        {
            if (!o.Active || o.IsDoomed)
                return null;
            if (fits(o, word))
                return o;
            foreach (var child in o.ChildList)
            {
                if (Search(child) is { } found)
                    return found;
            }

            return null;
        }
    }

    private static void Collect<T>(SceneObject o, List<T> found, bool inactive) where T : class
    {
        if (o.IsDoomed || !inactive && !o.Active)
            return;
        o.Collect(found);
        foreach (var child in o.ChildList)
            Collect(child, found, inactive);
    }

    // ---- destroying

    internal void Destroy(ISceneThing thing, float after)
    {
        if (after > 0)
        {
            _later.Add((thing, _world.Clock.Now + after));
            return;
        }

        switch (thing)
        {
            case SceneObject { IsDoomed: false } o:
                o.IsDoomed = true;
                _doomed.Add(o);
                break;
            case SceneComponent { IsDoomed: false } component:
                component.IsDoomed = true;
                _doomed.Add(component);
                break;
        }
    }

    /// <summary>Removes all objects and components marked by Destroy, including those that hooks mark meanwhile.</summary>
    internal void RemoveDoomed()
    {
        for (var i = 0; i < _later.Count; i++)
        {
            if (_later[i].At > _world.Clock.Now)
                continue;
            var thing = _later[i].Thing;
            _later.RemoveAt(i--);
            if (thing.Exists())
                Destroy(thing, 0);
        }

        for (var i = 0; i < _doomed.Count; i++)
        {
            if (_doomed[i] is SceneObject o)
                o.Remove();
            else if (_doomed[i] is SceneComponent { IsGone: false } component)
                component.SceneObject.Detach(component);
        }

        _doomed.Clear();
    }

    internal void Clear()
    {
        for (var i = _loaded.Count - 1; i >= 0; i--)
            _loaded[i].Clear();
    }
}
