namespace Engine;

/// <summary>
/// Lets physics move an object and its colliders. A round body that can't tilt (<see cref="Frozen"/> includes TurnX and
/// TurnZ) walks: it slides along obstacles and stays on the ground on slopes. All others tumble, roll and come to rest.
/// </summary>
public sealed class Body : SceneComponent, Roll<Body>.IMember
{
    // A faster rotation would only look like flicker.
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

    /// <summary>Whether it stood on the ground after the last step.</summary>
    internal bool Stands;

    /// <summary>Its index among the walkers in the current step; -1 if it doesn't walk.</summary>
    internal int Walker = -1;

    internal LooseBody? Loose;

    int Roll<Body>.IMember.Place { get; set; }

    /// <summary>The heavier of two bodies pushes the other one more. A body with mass 0 gives way to all.</summary>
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

    /// <summary>
    /// Whether only its transform and <see cref="MoveTo"/> move it: it has no velocity and no gravity, and nothing
    /// stops it.
    /// </summary>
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

    /// <summary>In metres per second. It stays the same until it is changed or an obstacle stops the body.</summary>
    public Vector3 Velocity
    {
        get => _velocity;
        set
        {
            if (!_kinematic)
                _velocity = Checked(value);
        }
    }

    /// <summary>In radians per second about the axes of the world, at most 7 for each.</summary>
    public Vector3 AngularVelocity
    {
        get => _angularVelocity;
        set
        {
            if (!_kinematic)
                _angularVelocity = Vector3.Clamp(value, new(-FastestTurn), new(FastestTurn));
        }
    }

    /// <summary>Its colliders except for triggers.</summary>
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

    /// <summary>Only round bodies can walk. A box that can't rotate still counts as a loose body.</summary>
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
    /// Moves the body to a position within the next step, in addition to its velocity, which doesn't change. Obstacles
    /// stop it, unless it is kinematic.
    /// </summary>
    public void MoveTo(Vector3 position) => Target = Checked(position);

    internal void AddPart(Collider part)
    {
        _parts.Add(part);
        SolidsChanged();
    }

    internal void RemovePart(Collider part)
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
