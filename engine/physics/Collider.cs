namespace Engine;

/// <summary>
/// The shape that an object has for bullets, sight, bodies and triggers. It follows its transform and belongs to
/// the nearest working <see cref="Body"/> above it; without one it stands in the world like a wall.
/// </summary>
public abstract class Collider : SceneComponent, IPoseWatcher
{
    [Authored] private bool _isTrigger;
    [Authored] private Vector3 _center;

    /// <summary>As it was when the world's colliders were last brought up to date.</summary>
    internal Volume Volume;

    internal Body? Owner;

    /// <summary>The place in the tree of all colliders, -1 while it is in none.</summary>
    internal int Leaf = -1;

    /// <summary>Solid, and no body moves it: people walk on it and around it.</summary>
    internal bool IsGround;

    /// <summary>Waits to be brought up to date.</summary>
    internal bool IsStale;

    /// <summary>
    /// The world's count of changed parents when <see cref="Owner"/> was found; with another count
    /// it has to be found anew.
    /// </summary>
    internal int Kinship;

    /// <summary>A new number each time it is switched on: whatever was known about an earlier time is void.</summary>
    internal int Life;

    /// <summary>What this collider passes through, by <see cref="Physics.Ignore"/>.</summary>
    internal List<Collider>? Ignored;

    /// <summary>Of a trigger: the colliders inside.</summary>
    internal List<TriggerWatch.Guest>? Guests;

    /// <summary>Is among the triggers that report.</summary>
    internal bool IsWatched;

    /// <summary>Its twin for the loose bodies around it.</summary>
    internal LooseBodies.Fixture? Fixture;

    /// <summary>A trigger stops nothing; it reports what enters and leaves, see <see cref="ITriggerReports"/>.</summary>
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

    /// <summary>The middle of the shape, in the object's own space.</summary>
    public Vector3 Center
    {
        get => _center;
        set
        {
            _center = value;
            Changed();
        }
    }

    /// <summary>The upright box around it, as it stands now.</summary>
    public Bounds Bounds => Measure().Bounds;

    /// <summary>The body that it belongs to; none while the collider is off.</summary>
    public Body? Body
    {
        get
        {
            if (IsStale)
                World.Physics.Refresh();
            return Owner;
        }
    }

    /// <summary>The first component of a kind on the collider's object, else below it, else above it.</summary>
    public T? Find<T>() where T : class => GetBelow<T>() ?? GetAbove<T>();

    void IPoseWatcher.PoseChanged() => Changed();

    internal abstract Volume Measure();

    /// <summary>The world's colliders have to be brought up to date before the next question.</summary>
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
