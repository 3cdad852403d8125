namespace Engine;

/// <summary>
/// Makes a map walkable for units. Place its object in the middle of the map, on the ground. All colliders on its
/// layers that no body moves are ground or walls. Roofs and other places that can't be reached from there don't count
/// as walkable.
/// </summary>
public sealed class WalkableGround : SceneComponent
{
    /// <summary>Ground and walls, and what stops the laser sight or bullets.</summary>
    [Authored] private LayerMask _layers = new(1 << 0 | 1 << 20 | 1 << 25);

    /// <summary>The part of the world to look at, around the object.</summary>
    [Authored] private Vector3 _size = new(100, 20, 100);

    /// <summary>The radius of the widest walkers that go everywhere; wider ones get ways of their own.</summary>
    [Authored] private float _walkerRadius = 0.45f;
    [Authored] private float _walkerHeight = 1.8f;

    /// <summary>For a middle that has no room to stand, or a map in several parts: a place in each of them.</summary>
    [Authored] private Transform[] _starts = [];

    public LayerMask Layers => _layers;

    public Vector3 Size
    {
        get => _size;
        set
        {
            _size = value;
            if (IsWorking)
                World.Paths.Lay(this);
        }
    }

    internal IReadOnlyList<Transform> Starts => _starts.Length > 0 ? _starts : [Transform];

    public float WalkerRadius => _walkerRadius;

    public float WalkerHeight => _walkerHeight;

    protected override void WhenEnabled() => World.Paths.Lay(this);

    protected override void WhenDisabled() => World.Paths.Lift(this);
}
