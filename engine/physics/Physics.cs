namespace Engine;

/// <summary>
/// The colliders and bodies of a world, and the queries about them. Each query uses the current poses, sizes and
/// settings. Results are written into the caller's span, the nearest first; those that don't fit are dropped.
/// <para>Queries and triggers don't use the package for loose bodies, because they need exact shapes, the nearest hits
/// first and no allocations, and most worlds never have a loose body.</para>
/// </summary>
public sealed class Physics : IDisposable
{
    /// <summary>
    /// Farther away than any object. It limits queries with an infinite length, which would cause invalid numbers.
    /// </summary>
    private const float Farthest = 100_000;

    private readonly World _world;
    private readonly BoundsTree<Collider> _tree = new();
    private readonly Roll<Body> _bodies = new();
    private readonly Walkers _walkers;
    private readonly TriggerWatch _triggers;
    private readonly uint[] _ignoredLayers = new uint[32];
    private readonly List<Collider> _below = [];
    private LooseBodies? _loose;
    private Collider[] _stale = new Collider[64];
    private int _staleCount;
    private Collider[] _found = new Collider[64];
    private float[] _keys = new float[256];
    private int _kinship, _lives;

    internal Physics(World world)
    {
        _world = world;
        _walkers = new(this);
        _triggers = new(this);
    }

    /// <summary>In metres per second squared.</summary>
    public Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    // ---- settings

    /// <summary>
    /// Lets all colliders on one layer pass through those on another or the same layer; their triggers report nothing
    /// either. Rays still hit them.
    /// </summary>
    public void IgnoreLayers(int a, int b, bool ignore = true)
    {
        Set(a, b);
        Set(b, a);

        void Set(int layer, int other)
        {
            if (ignore)
                _ignoredLayers[layer] |= 1u << other;
            else
                _ignoredLayers[layer] &= ~(1u << other);
        }
    }

    /// <summary>Lets two colliders pass through each other as long as both exist. Rays still hit them.</summary>
    public void Ignore(Collider a, Collider b, bool ignore = true)
    {
        Set(a, b);
        Set(b, a);

        void Set(Collider one, Collider other)
        {
            one.Ignored?.Remove(other);
            if (ignore)
                (one.Ignored ??= []).Add(other);
        }
    }

    internal bool IgnoresAllLayers(Collider collider) => _ignoredLayers[collider.SceneObject.Layer] == uint.MaxValue;

    internal bool CanTouch(Collider a, Collider b) =>
        (_ignoredLayers[a.SceneObject.Layer] & (1u << b.SceneObject.Layer)) == 0 && CanTouchOnAllowedLayers(a, b);

    /// <summary>
    /// Like <see cref="CanTouch"/>, but for results of <see cref="Near(Vector3, Vector3, Collider)"/>, which has already
    /// checked the layers.
    /// </summary>
    internal static bool CanTouchOnAllowedLayers(Collider a, Collider b) =>
        (a.Owner is null || a.Owner != b.Owner) && (a.Ignored is null || !a.Ignored.Contains(b));

    // ---- queries

    /// <summary>
    /// Finds the first collider that a ray enters. Colliders that contain its start are ignored, and a ray without
    /// length hits nothing.
    /// </summary>
    /// <param name="direction">The direction, which can have any length.</param>
    /// <param name="mask">The layers to search; by default all except layer 2.</param>
    public bool Ray(Vector3 origin, Vector3 direction, float length, out RayHit hit, LayerMask? mask = null, bool hitTriggers = true)
    {
        hit = default;
        return Cast(origin, 0, direction, length, new Span<RayHit>(ref hit), mask, hitTriggers, overlaps: false) > 0;
    }

    /// <inheritdoc cref="Ray"/>
    /// <returns>The number of hits written, one for each collider.</returns>
    public int RayAll(Vector3 origin, Vector3 direction, float length, Span<RayHit> hits, LayerMask? mask = null, bool hitTriggers = true) =>
        Cast(origin, 0, direction, length, hits, mask, hitTriggers, overlaps: false);

    /// <summary>
    /// Finds the first collider that a moving sphere hits. Those that it touches at its start are ignored, because
    /// otherwise the ground would block every line of sight.
    /// </summary>
    /// <inheritdoc cref="Ray"/>
    public bool SweepSphere(Vector3 origin, float radius, Vector3 direction, float length, out RayHit hit, LayerMask? mask = null, bool hitTriggers = true)
    {
        hit = default;
        return Cast(origin, radius, direction, length, new Span<RayHit>(ref hit), mask, hitTriggers, overlaps: false) > 0;
    }

    /// <summary>
    /// Finds all colliders that a moving sphere hits. Those that it touches at its start come first, with distance 0
    /// and their nearest point. Without any length, it only finds those.
    /// </summary>
    /// <inheritdoc cref="RayAll"/>
    public int SweepAll(Vector3 origin, float radius, Vector3 direction, float length, Span<RayHit> hits, LayerMask? mask = null, bool hitTriggers = true) =>
        Cast(origin, radius, direction, length, hits, mask, hitTriggers, overlaps: true);

    /// <returns>The number of colliders written, one by one.</returns>
    public int OverlapSphere(Vector3 center, float radius, Span<Collider> colliders, LayerMask? mask = null, bool hitTriggers = true) =>
        Overlap(Volume.Ball(center, radius), colliders, mask, hitTriggers);

    /// <inheritdoc cref="OverlapSphere"/>
    public int OverlapBox(Vector3 center, Vector3 halfSize, Quaternion rotation, Span<Collider> colliders, LayerMask? mask = null, bool hitTriggers = true) =>
        Overlap(Volume.Box(center, halfSize, rotation), colliders, mask, hitTriggers);

    private int Cast(Vector3 origin, float radius, Vector3 direction, float length, Span<RayHit> hits, LayerMask? mask, bool hitTriggers, bool overlaps)
    {
        direction = direction.Normalized();
        length = direction == Vector3.Zero ? 0 : Math.Min(length, Farthest);
        if (hits.IsEmpty || !(length > 0) && !overlaps)
            return 0;
        Refresh();
        var layers = mask ?? LayerMask.Default;
        var ball = Volume.Ball(origin, radius);
        var candidates = _tree.Find(origin, direction, Math.Max(length, 0), radius, layers.Bits, ref _found);
        var count = 0;
        for (var i = 0; i < candidates; i++)
        {
            var collider = _found[i];
            if (collider.IsTrigger && !hitTriggers)
                continue;
            ref var volume = ref collider.Volume;
            float distance;
            Vector3 normal;
            if (radius > 0)
            {
                var gap = Volume.Gap(ball, volume, out normal);
                if (gap <= Volume.Touch)
                {
                    // Colliders touched at the start are sorted by their distance to the centre of the sphere, before
                    // all others.
                    if (overlaps)
                        AddResult(hits, ref count, new(collider, origin - normal * (gap + radius), normal, 0), Math.Min(gap, 0) - 1);
                    continue;
                }

                if (!(length > 0) || !Volume.Sweep(ball, direction, length, volume, out distance, out normal))
                    continue;
            }
            else if (!volume.Ray(origin, direction, length, out distance, out normal))
            {
                continue;
            }

            AddResult(hits, ref count, new(collider, origin + direction * distance - normal * radius, normal, distance), distance);
        }

        if (count < hits.Length)
            Sort(hits[..count]);
        return count;
    }

    private int Overlap(in Volume volume, Span<Collider> colliders, LayerMask? mask, bool hitTriggers)
    {
        if (colliders.IsEmpty)
            return 0;
        Refresh();
        var layers = mask ?? LayerMask.Default;
        var bounds = volume.Bounds;
        var candidates = _tree.Find(bounds.Min, bounds.Max, layers.Bits, ref _found);
        var middle = Volume.Ball(volume.Center, 0);
        var count = 0;
        for (var i = 0; i < candidates; i++)
        {
            var collider = _found[i];
            if ((hitTriggers || !collider.IsTrigger) && Volume.Overlap(volume, collider.Volume))
                AddResult(colliders, ref count, collider, Volume.Gap(middle, collider.Volume, out _));
        }

        if (count < colliders.Length)
            Sort(colliders[..count]);
        return count;
    }

    /// <summary>Adds a result. If the span is full, the one with the largest key is dropped.</summary>
    private void AddResult<T>(Span<T> results, ref int count, T result, float key)
    {
        if (count < results.Length)
        {
            if (count == _keys.Length)
                Array.Resize(ref _keys, count * 2);
            _keys[count] = key;
            results[count++] = result;
            // Sorting once is faster than inserting each result in order, because a crowd can give a hundred of them.
            if (count == results.Length)
                Sort(results);
            return;
        }

        if (key >= _keys[count - 1])
            return;
        var at = count - 1;
        for (; at > 0 && _keys[at - 1] > key; at--)
        {
            _keys[at] = _keys[at - 1];
            results[at] = results[at - 1];
        }

        _keys[at] = key;
        results[at] = result;
    }

    /// <summary>The smallest key first.</summary>
    private void Sort<T>(Span<T> results) => _keys.AsSpan(0, results.Length).Sort(results);

    // ---- keeping up with the scene

    /// <summary>Call it after a collider has moved or changed. It is updated before the next query.</summary>
    internal void Touch(Collider collider)
    {
        if (collider.IsStale)
            return;
        collider.IsStale = true;
        if (_staleCount == _stale.Length)
            Array.Resize(ref _stale, _staleCount * 2);
        _stale[_staleCount++] = collider;
    }

    internal int NextLife() => ++_lives;

    /// <summary>Call it after objects got another parent, so that colliders may belong to another body.</summary>
    internal void ParentsChanged() => _kinship++;

    internal void Refresh()
    {
        for (var i = 0; i < _staleCount; i++)
        {
            var collider = _stale[i];
            collider.IsStale = false;
            if (collider.IsWorking)
                Update(collider);
            _stale[i] = null!;
        }

        _staleCount = 0;
    }

    private void Update(Collider collider)
    {
        var volume = collider.Measure();
        if (!volume.IsSomewhere)
        {
            // A single invalid number would break the whole tree, so nothing would be found any more.
            _world.Log.Error($"{collider} was not moved, because its object has no valid pose or size: it is at {collider.Transform.Position}. Check the code that sets them.");
            return;
        }

        NoteGround(collider);
        collider.Volume = volume;
        var bounds = volume.Bounds;
        if (collider.Leaf >= 0)
        {
            _tree.Move(collider.Leaf, bounds, collider.SceneObject.Layer);
        }
        else
        {
            collider.Leaf = _tree.Add(collider, bounds, collider.SceneObject.Layer);
            collider.Kinship = _kinship - 1;
        }

        if (collider.Kinship != _kinship)
        {
            collider.Kinship = _kinship;
            SetOwner(collider, FindOwner(collider));
        }

        _triggers.Note(collider);
        collider.IsGround = !collider.IsTrigger && collider.Owner is null;
        NoteGround(collider);
    }

    private void NoteGround(Collider collider)
    {
        if (collider.IsGround)
            _world.Paths.Touch(collider.Volume.Bounds, collider.SceneObject.Layer);
    }

    private static Body? FindOwner(Collider collider)
    {
        for (var o = collider.SceneObject; o is not null; o = o.Parent)
        {
            if (o.Get<Body>() is { IsWorking: true } body)
                return body;
        }

        return null;
    }

    private static void SetOwner(Collider collider, Body? owner)
    {
        if (collider.Owner == owner)
            return;
        collider.Owner?.RemovePart(collider);
        collider.Owner = owner;
        owner?.AddPart(collider);
    }

    internal void Remove(Collider collider)
    {
        NoteGround(collider);
        collider.IsGround = false;
        if (collider.Leaf >= 0)
        {
            _tree.Remove(collider.Leaf);
            collider.Leaf = -1;
        }

        SetOwner(collider, null);
        _triggers.Forget(collider);
    }

    internal void Add(Body body)
    {
        _bodies.Add(body);
        ChangeOwners(body);
    }

    internal void Remove(Body body)
    {
        _bodies.Remove(body);
        ChangeOwners(body);
    }

    private void ChangeOwners(Body body)
    {
        _kinship++;
        body.SceneObject.GetAllBelow(_below, inactive: true);
        foreach (var collider in _below)
        {
            if (collider.IsWorking)
                Touch(collider);
        }

        _below.Clear();
    }

    // ---- the step

    /// <summary>The components that move smoothly between the steps.</summary>
    internal Roll<BetweenSteps> Glides { get; } = new();

    /// <summary>Call it before each fixed step.</summary>
    internal void BeginStep()
    {
        foreach (var glide in Glides.Items)
            glide.BeginStep();
    }

    /// <summary>Call it in each tick after its fixed steps, if there were any.</summary>
    internal void ShowBetweenSteps(float part)
    {
        foreach (var glide in Glides.Items)
            glide.Show(part);
    }

    /// <summary>Finds all colliders whose bounding box overlaps a box. The result is valid until the next query.</summary>
    internal ReadOnlySpan<Collider> Near(Vector3 min, Vector3 max) => Near(min, max, LayerMask.All);

    /// <summary>The same, but only on layers that the layer of this collider doesn't ignore.</summary>
    internal ReadOnlySpan<Collider> Near(Vector3 min, Vector3 max, Collider collider) => Near(min, max, new LayerMask(~_ignoredLayers[collider.SceneObject.Layer]));

    private ReadOnlySpan<Collider> Near(Vector3 min, Vector3 max, LayerMask layers)
    {
        // This has to be a separate statement, because the search can replace the array by a larger one.
        var count = _tree.Find(min, max, layers.Bits, ref _found);
        return _found.AsSpan(0, count);
    }

    internal void Step(float seconds)
    {
        Refresh();
        _walkers.Clear();
        foreach (var body in _bodies.Items)
        {
            if (body.Kinematic)
                Drive(body);
            else if (body.Walks)
                _walkers.Enlist(body);
            else
                (_loose ??= new(this)).Enlist(body);
        }

        Refresh();
        _walkers.Step(seconds);
        Refresh();
        _loose?.Step(seconds);
        Refresh();
        _triggers.Step();
        // References to found colliders would keep their whole scene in memory.
        Array.Clear(_found);
    }

    /// <summary>Moves a kinematic body, which nothing stops.</summary>
    private static void Drive(Body body)
    {
        if (body.Target is not { } target)
            return;
        body.Target = null;
        body.Transform.Position = target;
    }

    public void Dispose() => _loose?.Dispose();
}
