namespace Engine;

/// <summary>
/// Lets an object with its colliders be moved by physics. A round one that can't tilt (<see cref="Frozen"/> has
/// TurnX and TurnZ) walks: it slides along what stands in its way and keeps its feet on slopes. Any other tumbles,
/// rolls and comes to rest.
/// </summary>
public sealed class Body : SceneComponent, Roll<Body>.IMember
{
    // Faster than this nobody sees a turn, only flicker.
    private const float FastestTurn = 7;

    private const BodyAxes Tilt = BodyAxes.TurnX | BodyAxes.TurnZ;

    [Authored] private float _mass = 1;
    [Authored] private bool _gravity = true;
    [Authored] private bool _kinematic;
    [Authored] private BodyAxes _frozen;

    private readonly List<Collider> _parts = [];
    private readonly List<Collider> _solids = [];
    private bool _knowsSolids;
    private Vector3 _velocity;
    private Vector3 _angularVelocity;

    internal Vector3? Target;

    /// <summary>Has ground under its feet since the last step.</summary>
    internal bool Stands;

    /// <summary>Its place in the walkers' present step, -1 for a body that does not walk.</summary>
    internal int Walker = -1;

    internal LooseBody? Loose;

    int Roll<Body>.IMember.Place { get; set; }

    /// <summary>The heavier of two bodies pushes the other one more. One with 0 gives way to all.</summary>
    public float Mass
    {
        get => _mass;
        set => _mass = value >= 0 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, $"{this} can't weigh less than nothing.");
    }

    public bool Gravity
    {
        get => _gravity;
        set => _gravity = value;
    }

    /// <summary>Moved only by its transform and <see cref="MoveTo"/>: no velocity, no gravity, and nothing stops it.</summary>
    public bool Kinematic
    {
        get => _kinematic;
        set
        {
            _kinematic = value;
            if (value)
                _velocity = _angularVelocity = Vector3.Zero;
        }
    }

    public BodyAxes Frozen
    {
        get => _frozen;
        set => _frozen = value;
    }

    /// <summary>Metres a second. It stays until it is changed, or something stands in the way.</summary>
    public Vector3 Velocity
    {
        get => _velocity;
        set
        {
            if (!_kinematic)
                _velocity = Checked(value);
        }
    }

    /// <summary>Radians a second about the axes of the world, at most 7 on each.</summary>
    public Vector3 AngularVelocity
    {
        get => _angularVelocity;
        set
        {
            if (!_kinematic)
                _angularVelocity = Vector3.Clamp(value, new(-FastestTurn), new(FastestTurn));
        }
    }

    /// <summary>The colliders that belong to it, but for triggers: what meets other things.</summary>
    internal List<Collider> Solids
    {
        get
        {
            if (_knowsSolids)
                return _solids;
            _knowsSolids = true;
            _solids.Clear();
            foreach (var part in _parts)
            {
                if (!part.IsTrigger)
                    _solids.Add(part);
            }

            return _solids;
        }
    }

    /// <summary>Only what is round all over can walk: a box with frozen turning is still a loose one.</summary>
    internal bool Walks
    {
        get
        {
            if ((_frozen & Tilt) != Tilt)
                return false;
            foreach (var part in Solids)
            {
                if (part.Volume.IsBox)
                    return false;
            }

            return true;
        }
    }

    /// <summary>
    /// Moves the body there within the next step, beside its velocity, which stays as it is. What stands in the way
    /// stops it, unless it is kinematic.
    /// </summary>
    public void MoveTo(Vector3 position) => Target = Checked(position);

    internal void Take(Collider part)
    {
        _parts.Add(part);
        SolidsChanged();
    }

    internal void Lose(Collider part)
    {
        _parts.Remove(part);
        SolidsChanged();
    }

    internal void SolidsChanged() => _knowsSolids = false;

    protected override void WhenEnabled() => World.Physics.Add(this);

    protected override void WhenDisabled()
    {
        Target = null;
        World.Physics.Remove(this);
    }

    private Vector3 Checked(Vector3 value) => float.IsFinite(value.LengthSquared())
        ? value
        : throw new ArgumentOutOfRangeException(nameof(value), value, $"{this} can't be moved by an infinite value or NaN.");
}
