namespace Engine;

/// <summary>
/// The shape of an object for bullets, visibility, bodies and triggers. It follows the object's transform and belongs
/// to the nearest working <see cref="Body"/> at or above it. Without a body, it counts as fixed, like a wall.
/// </summary>
public abstract class Collider : SceneComponent, IPoseWatcher
{
    [Authored] private bool _isTrigger;
    [Authored] private Vector3 _center;

    /// <summary>Its shape in the world at the last update of all colliders.</summary>
    internal Volume Volume;

    internal Body? Owner;

    /// <summary>Its index in the tree of all colliders, or -1.</summary>
    internal int Leaf = -1;

    /// <summary>Whether it is solid and not moved by a body, so that units walk on it and around it.</summary>
    internal bool IsGround;

    /// <summary>Whether it has to be updated.</summary>
    internal bool IsStale;

    /// <summary>
    /// The world's number of changes of parents when <see cref="Owner"/> was determined. If the number is different,
    /// the owner has to be determined again.
    /// </summary>
    internal int Kinship;

    /// <summary>A new number each time it is switched on. What was stored with an earlier number is out of date.</summary>
    internal int Life;

    /// <summary>The colliders that <see cref="Physics.Ignore"/> lets pass through this one.</summary>
    internal List<Collider>? Ignored;

    /// <summary>For a trigger: the colliders inside.</summary>
    internal List<TriggerWatch.Guest>? Guests;

    /// <summary>Whether it is in the list of triggers that report.</summary>
    internal bool IsWatched;

    /// <summary>Its counterpart for the simulation of the loose bodies around it.</summary>
    internal LooseBodies.Fixture? Fixture;

    /// <summary>A trigger stops nothing, but reports what enters and leaves it, see <see cref="ITriggerReports"/>.</summary>
    public bool IsTrigger
    {
        get => _isTrigger;
        set
        {
            _isTrigger = value;
            Owner?.SolidsChanged();
            Changed();
        }
    }

    /// <summary>The centre of the shape, in the object's local space.</summary>
    public Vector3 Center
    {
        get => _center;
        set
        {
            _center = value;
            Changed();
        }
    }

    /// <summary>Its current bounding box, parallel to the axes of the world.</summary>
    public Bounds Bounds => Measure().Bounds;

    /// <summary>The body to which it belongs; null while the collider is switched off.</summary>
    public Body? Body
    {
        get
        {
            if (IsStale)
                World.Physics.Refresh();
            return Owner;
        }
    }

    /// <summary>Finds the first component of a type on the collider's object, otherwise below it, otherwise above it.</summary>
    public T? Find<T>() where T : class => GetBelow<T>() ?? GetAbove<T>();

    void IPoseWatcher.PoseChanged() => Changed();

    internal abstract Volume Measure();

    /// <summary>
    /// Call it after a change of the shape or its settings. The colliders are then updated before the next query.
    /// </summary>
    protected internal void Changed()
    {
        if (IsWorking)
            World.Physics.Touch(this);
    }

    protected sealed override void WhenCreated() => Transform.Watch(this);

    protected sealed override void WhenEnabled()
    {
        Life = World.Physics.NextLife();
        World.Physics.Touch(this);
    }

    protected sealed override void WhenDisabled() => World.Physics.Remove(this);

    protected sealed override void WhenDestroyed()
    {
        Transform.Unwatch(this);
        foreach (var other in Ignored ?? [])
            other.Ignored?.Remove(this);
    }
}
