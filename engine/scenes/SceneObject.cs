namespace Engine;

/// <summary>
/// A node of a scene, with a name, a transform, components and children. A template is a tree of the same kind that
/// belongs to no scene and no world: none of its code ever runs, it only serves to be copied.
/// </summary>
public sealed class SceneObject : ISceneThing
{
    internal readonly List<SceneComponent> ComponentList = [];
    internal readonly List<SceneObject> ChildList = [];
    private readonly World? _world;
    private int _changes;
    private bool _active = true;
    private bool _holdsLoop;
    private List<Routine>? _routines;

    internal SceneObject(World? world, Transform transform, string name)
    {
        _world = world;
        Name = name;
        Transform = transform;
        Attach(Transform);
    }

    /// <summary>Creates an object. Without a parent, it becomes a root of the active scene.</summary>
    /// <param name="transform">A special transform, such as <see cref="UiRect"/>.</param>
    public SceneObject(World world, string name, SceneObject? parent = null, Transform? transform = null)
        : this(world, transform ?? new Transform(), name)
    {
        if (parent is not null)
            Place(parent);
        else
            world.Scenes.AddRoot(this);
        IsReady = true;
        RefreshLive();
    }

    /// <summary>Creates a template, or a part of one.</summary>
    public static SceneObject Template(string name, SceneObject? parent = null, Transform? transform = null)
    {
        var template = new SceneObject(null, transform ?? new Transform(), name);
        if (parent is not null)
            template.Place(parent);
        return template;
    }

    public string Name { get; set; }

    /// <summary>A word by which the object can be found; empty if it has none.</summary>
    public string Tag { get; set; } = "";

    /// <summary>From 0 to 31. Physics and cameras select objects by their layers.</summary>
    public int Layer
    {
        get;
        set
        {
            field = value is >= 0 and < 32 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, $"{Name} can't have this layer: layers are 0 to 31.");
            foreach (var component in ComponentList)
                (component as Collider)?.Changed();
        }
    }

    public Transform Transform { get; }

    public SceneObject? Parent { get; private set; }

    public Scene? Scene { get; private set; }

    public World World => _world ?? throw new InvalidOperationException($"{Name} is a template: it is in no world. Copy it first.");

    public bool IsTemplate => _world is null;

    public IReadOnlyList<SceneObject> Children => ChildList;

    public IReadOnlyList<SceneComponent> Components => ComponentList;

    public bool IsGone { get; private set; }

    /// <summary>The object's own flag.</summary>
    public bool Active
    {
        get => _active;
        [Callable]
        set
        {
            if (_active == value)
                return;
            _active = value;
            Parent?.Transform.TreeChanged();
            RefreshLive();
        }
    }

    internal void SetActiveSilently(bool active) => _active = active;

    /// <summary>Active together with all its parents.</summary>
    public bool ActiveInScene
    {
        get
        {
            for (var o = this; o is not null; o = o.Parent)
            {
                if (!o._active)
                    return false;
            }

            return !IsTemplate && !IsGone;
        }
    }

    /// <summary>The names of all its parents and its own, for messages.</summary>
    public string Path => Parent is null ? $"{Scene?.Name}/{Name}" : $"{Parent.Path}/{Name}";

    /// <summary>Active in a scene that is awake, so its components work.</summary>
    internal bool IsLive { get; private set; }

    /// <summary>False while a copy is being filled and injected.</summary>
    internal bool IsReady { get; set; }

    /// <summary>Destroy has been called. The object still exists until the end of the tick.</summary>
    internal bool IsDoomed { get; set; }

    /// <summary>WhenDestroyed has begun for its components, so it is too late to move it out of a removed tree.</summary>
    internal bool HasEnded { get; private set; }

    internal bool IsLoopHeld
    {
        get
        {
            for (var o = this; o is not null; o = o.Parent)
            {
                if (o._holdsLoop)
                    return true;
            }

            return false;
        }
    }

    internal int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings)
                return;
            var from = siblings.IndexOf(this);
            var to = Math.Clamp(value, 0, siblings.Count - 1);
            if (from == to)
                return;
            siblings.RemoveAt(from);
            siblings.Insert(to, this);
            (Parent ?? this).NoteChange();
        }
    }

    private List<SceneObject>? Siblings => Parent?.ChildList ?? Scene?.RootList;

    // ---- components

    /// <summary>
    /// Adds a component, which is created and enabled within the call. Use the container's Add to inject it as well.
    /// </summary>
    public T Add<T>() where T : SceneComponent, new() => (T)Add(new T());

    /// <summary>Adds an existing component. <paramref name="prepare"/> runs before its first hook.</summary>
    public SceneComponent Add(SceneComponent component, Action<SceneComponent>? prepare = null)
    {
        if (component is Transform)
            throw new InvalidOperationException($"{Path} has its transform already.");
        if (IsGone)
            throw new InvalidOperationException($"{Name} has been destroyed; nothing can be added to it.");
        Attach(component);
        try
        {
            prepare?.Invoke(component);
        }
        catch
        {
            Detach(component);
            throw;
        }

        if (IsLive)
            component.Create();
        if (IsLive)
            component.TurnOn();
        return component;
    }

    internal void Attach(SceneComponent component)
    {
        if (component.SceneObject is not null)
            throw new InvalidOperationException($"{component} already belongs to an object.");
        component.SceneObject = this;
        ComponentList.Add(component);
        component.WhenAttached();
        NoteChange();
    }

    internal void Detach(SceneComponent component)
    {
        component.End();
        ComponentList.Remove(component);
        NoteChange();
        component.IsGone = true;
        component.EndLifetime();
    }

    // ---- tree

    /// <param name="keepWorld">
    /// If true, the object doesn't move in the world; if false, it keeps its local position, rotation and scale.
    /// </param>
    public void SetParent(SceneObject? parent, bool keepWorld)
    {
        if (IsGone)
            throw new InvalidOperationException($"{Name} has been destroyed; it can't be put anywhere.");
        // Too late: a hook has tried to move the object out of a tree that is being removed. It is removed with the
        // rest.
        if (parent == Parent || HasEnded)
            return;
        for (var o = parent; o is not null; o = o.Parent)
        {
            if (o == this)
                throw new InvalidOperationException($"{Path} can't become a child of {parent!.Path}, which is below it.");
        }

        parent?.CheckTakes(this);
        var (position, rotation, scale) = keepWorld ? (Transform.Position, Transform.Rotation, Transform.WorldScale) : default;
        Unlink();
        if (parent is not null)
            Place(parent);
        else
            Scene?.AddRoot(this);
        Transform.MarkMoved();
        if (keepWorld)
            Transform.MoveUnder(position, rotation, scale);
        if (!IsTemplate)
        {
            World.Physics.ParentsChanged();
            RefreshLive();
        }
    }

    internal void Place(SceneObject parent)
    {
        parent.CheckTakes(this);
        Parent = parent;
        parent.ChildList.Add(this);
        parent.NoteChange();
        SetScene(parent.Scene);
    }

    internal void Unlink()
    {
        if (Parent is { } parent)
        {
            parent.ChildList.Remove(this);
            parent.NoteChange();
            Parent = null;
            Transform.StopFollowing(parent.Transform);
        }
        else
        {
            Scene?.RootList.Remove(this);
        }
    }

    internal void SetScene(Scene? scene)
    {
        if (Scene == scene)
            return;
        Scene = scene;
        foreach (var child in ChildList)
            child.SetScene(scene);
    }

    /// <summary>Finds an object below this one by a path such as "Body/Arm". Inactive objects count, too.</summary>
    public SceneObject? Find(string path)
    {
        var at = this;
        foreach (var range in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan()[range];
            SceneObject? next = null;
            foreach (var child in at.ChildList)
            {
                if (name.SequenceEqual(child.Name))
                {
                    next = child;
                    break;
                }
            }

            if (next is null)
                return null;
            at = next;
        }

        return at;
    }

    private void CheckTakes(SceneObject child)
    {
        if (IsGone)
            throw new InvalidOperationException($"{Name} has been destroyed; {child.Name} can't be put below it.");
        if (IsTemplate != child.IsTemplate)
            throw new InvalidOperationException($"{child.Name} can't be put below {Name}: one is a template, the other stands in a world. Copy the template first.");
    }

    /// <summary>Call it after components or children were added, removed or reordered.</summary>
    private void NoteChange()
    {
        _changes++;
        Transform.TreeChanged();
    }

    // ---- life

    private bool ShouldLive =>
        _active && IsReady && !HasEnded && (Parent is { } parent ? parent.IsLive : Scene is { IsAsleep: false });

    internal void RefreshLive()
    {
        if (ShouldLive)
        {
            if (!IsLive)
                World.Scenes.Wake(this);
            return;
        }

        DisableTree();
        // The parent is destroying its children or has done so, and might miss this one.
        if (Parent is { HasEnded: true })
            EndTree();
    }

    /// <summary>The first half of waking up, for the whole tree; see <see cref="Scenes.Wake"/>.</summary>
    internal void CreateTree()
    {
        // Each object is tested when its turn comes, because an earlier hook may have deactivated it.
        if (IsLive || !ShouldLive)
            return;
        IsLive = true;
        World.Scenes.Waking.Add(this);
        Walk(static component => component.Create(), static child => child.CreateTree());
    }

    /// <summary>The second half of waking up, for this object only.</summary>
    internal void Enable()
    {
        if (IsLive)
            Walk(static component => component.TurnOn());
    }

    private void DisableTree()
    {
        if (!IsLive)
            return;
        IsLive = false;
        StopRoutines();
        Walk(static component => component.TurnOff(), static child => child.DisableTree());
    }

    private void EndTree()
    {
        if (HasEnded)
            return;
        HasEnded = true;
        // Usually it has been disabled before, unless this runs within WhenDisabled of a parent.
        DisableTree();
        Walk(static component => component.End(), static child => child.EndTree());
    }

    /// <summary>
    /// Calls a hook of all components, then of all children. Hooks can add, move, remove or switch anything. After a
    /// change in this object, the loop starts again, and what has been done is skipped. It ends if a hook has activated
    /// or deactivated the object itself.
    /// </summary>
    private void Walk(Action<SceneComponent> step, Action<SceneObject>? stepBelow = null)
    {
        var isLive = IsLive;
        int seen;
        do
        {
            seen = _changes;
            for (var i = 0; i < ComponentList.Count && seen == _changes && isLive == IsLive; i++)
                step(ComponentList[i]);
            for (var i = 0; stepBelow is not null && i < ChildList.Count && seen == _changes && isLive == IsLive; i++)
                stepBelow(ChildList[i]);
        }
        while (seen != _changes && isLive == IsLive);
    }

    /// <summary>
    /// Removes the tree now. All WhenDisabled run first, then all WhenDestroyed, parents before their children. Objects
    /// that these hooks move out of the tree survive. All others exist until the last hook has run, because the hooks
    /// may need each other's objects.
    /// </summary>
    internal void Remove()
    {
        if (HasEnded)
            return;
        World.Network.UnspawnTree(this);
        IsReady = false;
        DisableTree();
        EndTree();
        Unlink();
        Scene = null;
        Vanish();
        EndLifetimes();
    }

    private void Vanish()
    {
        IsGone = true;
        foreach (var component in ComponentList)
            component.IsGone = true;
        foreach (var child in ChildList)
            child.Vanish();
    }

    private void EndLifetimes()
    {
        foreach (var component in ComponentList)
            component.EndLifetime();
        foreach (var child in ChildList)
            child.EndLifetimes();
    }

    /// <summary>Delays WhenStarted, steps and frames of the tree until <see cref="ReleaseLoop"/>.</summary>
    internal void HoldLoop()
    {
        if (_holdsLoop)
            return;
        _holdsLoop = true;
        foreach (var component in this.GetAllBelow<SceneComponent>(inactive: true))
            World.Loop.Remove(component);
    }

    internal void ReleaseLoop()
    {
        if (!_holdsLoop)
            return;
        _holdsLoop = false;
        if (IsLoopHeld)
            return;
        foreach (var component in this.GetAllBelow<SceneComponent>(inactive: true))
        {
            if (component.IsOn)
                World.Loop.Add(component);
        }
    }

    // ---- routines

    internal void Keep(Routine routine) => (_routines ??= []).Add(routine);

    internal void Drop(Routine routine) => _routines?.Remove(routine);

    /// <summary>Stops all routines of this object.</summary>
    public void StopRoutines()
    {
        while (_routines is { Count: > 0 } routines)
            routines[^1].Stop();
    }

    public override string ToString() => Path;
}
