namespace Engine;

/// <summary>
/// Moves the bodies that never tilt: all that walk. Solved here and not by the package for loose bodies, whose steps of
/// 30 ms let a crowd sink into itself and a dash end inside a wall, at several times the cost.
/// <para>Each walker first slides along what stands still, then all push each other apart by their weight, and are kept
/// out of the walls while they do.</para>
/// </summary>
internal sealed class Walkers(Physics physics)
{
    /// <summary>The least upward part of a normal to stand on: slopes up to 50°, and curbs of a third of the radius.</summary>
    public const float Steepest = 0.64f;

    /// <summary>How far one step pushes a walker out of what it is stuck in: fast, but not in a leap.</summary>
    private const float LongestPush = 0.2f;

    /// <summary>
    /// How far apart two may be and still meet within a step: both may dash. No walker is pushed farther, for beyond it
    /// the walls are not known.
    /// </summary>
    private const float Reach = 0.4f;

    private const int Rounds = 8;

    private Walker[] _walkers = new Walker[32];
    private Contact[] _walls = new Contact[64];
    private Pair[] _pairs = new Pair[64];
    private int _count, _wallCount, _pairCount;

    private struct Walker
    {
        public Body Body;
        public Vector3 Start, Move;

        /// <summary>Where its own way has led it, before the others push.</summary>
        public Vector3 Walked;

        public int FirstWall, WallEnd;

        /// <summary>The last round in which another one pressed.</summary>
        public int PushedIn;
    }

    /// <summary>Two walkers that could touch in this step.</summary>
    private struct Pair
    {
        public Collider Own, Other;
        public int A, B;

        /// <summary>The horizontal vector from the second one to the first.</summary>
        public float X, Z;

        /// <summary>
        /// At a greater horizontal distance they can't touch. This spares most pairs in a crowd the exact test.
        /// </summary>
        public float Near;
    }

    /// <summary>A collider that doesn't move and could touch a walker in this step.</summary>
    private struct Contact
    {
        public Collider Own, Other;

        /// <summary>The bounding box of the other collider, to skip quickly what is too far away.</summary>
        public Bounds Bounds;

        /// <summary>Whether the walker's feet are on it or above it.</summary>
        public readonly bool IsBelow(Vector3 moved) => Bounds.Max.Y <= Own.Volume.Bottom + moved.Y + Volume.Touch;

        /// <summary>Whether the walker can't touch it on this way.</summary>
        public readonly bool IsBeyond(Vector3 moved, Vector3 way)
        {
            ref var own = ref Own.Volume;
            var center = own.Center + moved;
            var half = Vector3.Abs(own.Reach) + new Vector3(own.Radius + 2 * Volume.Touch);
            var min = center + Vector3.Min(way, Vector3.Zero) - half;
            var max = center + Vector3.Max(way, Vector3.Zero) + half;
            return Vector3.Min(Bounds.Min, max) != Bounds.Min || Vector3.Max(Bounds.Max, min) != Bounds.Max;
        }
    }

    public void Clear()
    {
        for (var i = 0; i < _count; i++)
            _walkers[i].Body.Walker = -1;
        // References to bodies would keep their whole scene in memory.
        Array.Clear(_walkers, 0, _count);
        Array.Clear(_walls, 0, _wallCount);
        Array.Clear(_pairs, 0, _pairCount);
        _count = _wallCount = _pairCount = 0;
    }

    /// <summary>Adds a body to the next step.</summary>
    public void Enlist(Body body)
    {
        var start = body.Transform.Position;
        if (!float.IsFinite(start.LengthSquared()))
            return;
        if (_count == _walkers.Length)
            Array.Resize(ref _walkers, _count * 2);
        body.Walker = _count;
        _walkers[_count++] = new() { Body = body, Start = start, PushedIn = -1 };
    }

    public void Step(float seconds)
    {
        for (var i = 0; i < _count; i++)
            Advance(ref _walkers[i], i, seconds);
        PushApart();
        for (var i = 0; i < _count; i++)
        {
            ref var walker = ref _walkers[i];
            if (walker.Move == Vector3.Zero)
                continue;
            walker.Body.Transform.Position = walker.Start + walker.Move;
            // A fall that another walker's head has stopped is over.
            if (!walker.Body.Stands && walker.Body.Velocity is { Y: < 0 } velocity)
                walker.Body.Velocity = velocity with { Y = Math.Max(velocity.Y, Math.Min(walker.Move.Y / seconds, 0)) };
        }
    }

    private void Advance(ref Walker walker, int index, float seconds)
    {
        var body = walker.Body;
        var velocity = body.Velocity;
        if (body.Gravity)
            velocity += physics.Gravity * seconds;
        var way = velocity * seconds;
        if (body.Target is { } target)
        {
            way += target - walker.Start;
            body.Target = null;
        }

        way = Free(way, body.Frozen);
        FindContacts(ref walker, index, way);
        var ground = Vector3.Zero;
        if (body.Gravity && way.Y <= 0)
            way = FindGround(walker, way, ref ground);
        Slide(ref walker, way, ref velocity, ref ground);
        walker.Walked = walker.Move;
        body.Stands = ground != Vector3.Zero;
        if (body.Stands)
            velocity.Y = 0;
        body.Velocity = Free(velocity, body.Frozen);
        if (body.AngularVelocity.Y is var turn and not 0 && (body.Frozen & BodyAxes.TurnY) == 0)
            body.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn * seconds) * body.Transform.Rotation;
    }

    private static Vector3 Free(Vector3 way, BodyAxes frozen)
    {
        if ((frozen & BodyAxes.MoveX) != 0)
            way.X = 0;
        if ((frozen & BodyAxes.MoveY) != 0)
            way.Y = 0;
        if ((frozen & BodyAxes.MoveZ) != 0)
            way.Z = 0;
        return way;
    }

    private void FindContacts(ref Walker walker, int index, Vector3 way)
    {
        walker.FirstWall = _wallCount;
        foreach (var own in walker.Body.Solids)
        {
            var bounds = own.Volume.Bounds;
            var room = new Vector3(Reach);
            foreach (var other in physics.Near(bounds.Min + Vector3.Min(way, Vector3.Zero) - room, bounds.Max + Vector3.Max(way, Vector3.Zero) + room, own))
            {
                var walks = other.Owner is { Kinematic: false };
                // Each pair is found from both sides.
                if (other.IsTrigger || walks && other.Owner!.Walker <= index || !Physics.CanTouchOnAllowedLayers(own, other))
                    continue;
                if (walks)
                    Next(ref _pairs, ref _pairCount) = PairOf(own, other, index, other.Owner!.Walker);
                else
                    Next(ref _walls, ref _wallCount) = new() { Own = own, Other = other, Bounds = other.Volume.Bounds };
            }
        }

        walker.WallEnd = _wallCount;
    }

    private static ref T Next<T>(ref T[] items, ref int count)
    {
        if (count == items.Length)
            Array.Resize(ref items, count * 2);
        return ref items[count++];
    }

    private static Pair PairOf(Collider own, Collider other, int a, int b)
    {
        ref var one = ref own.Volume;
        ref var two = ref other.Volume;
        return new()
        {
            Own = own,
            Other = other,
            A = a,
            B = b,
            X = one.Center.X - two.Center.X,
            Z = one.Center.Z - two.Center.Z,
            Near = one.IsUpright && two.IsUpright ? one.Radius + two.Radius : float.PositiveInfinity,
        };
    }

    /// <summary>
    /// Finds the ground below the feet and changes the direction to follow it, uphill and downhill at full speed.
    /// </summary>
    private Vector3 FindGround(in Walker walker, Vector3 way, ref Vector3 ground)
    {
        // A walker that stood before stays on the ground where it falls away, up to 45°, instead of hopping down.
        var nearest = 0.02f + (walker.Body.Stands ? new Vector2(way.X, way.Z).Length() : 0);
        for (var i = walker.FirstWall; i < walker.WallEnd; i++)
        {
            var gap = Volume.Gap(_walls[i].Own.Volume, _walls[i].Other.Volume, out var normal);
            if (normal.Y <= Steepest || gap / normal.Y >= nearest)
                continue;
            nearest = gap / normal.Y;
            ground = normal;
        }

        if (ground == Vector3.Zero)
            return way;
        way = Along(way, ground);
        // Within the tolerance the height stays, so that a walker that stands still does not move at all.
        return nearest > Volume.Touch ? way with { Y = way.Y - nearest } : way;
    }

    private static Vector3 Along(Vector3 way, Vector3 ground) =>
        new(way.X, -(ground.X * way.X + ground.Z * way.Z) / ground.Y, way.Z);

    private void Slide(ref Walker walker, Vector3 way, ref Vector3 velocity, ref Vector3 ground)
    {
        var (before, wanted) = (Vector3.Zero, way);
        for (var pass = 0; pass < 5; pass++)
        {
            var length = way.Length();
            if (length < 1e-5f)
                return;
            var direction = way / length;
            var distance = length;
            var wall = Vector3.Zero;
            for (var i = walker.FirstWall; i < walker.WallEnd; i++)
            {
                if (_walls[i].IsBeyond(walker.Move, direction * distance))
                    continue;
                var own = _walls[i].Own.Volume;
                own.Center += walker.Move;
                if (Volume.Sweep(own, direction, distance, _walls[i].Other.Volume, out var near, out var normal) && (near < distance || wall == Vector3.Zero))
                    (distance, wall) = (near, normal);
            }

            walker.Move += direction * distance;
            if (wall == Vector3.Zero)
                return;
            way -= direction * distance;
            if (walker.Body.Gravity && wall.Y > Steepest)
            {
                ground = wall;
                way = Along(way, wall);
                continue;
            }

            // Feet stay on the ground along a wall, and no walker climbs what is too steep.
            if (ground != Vector3.Zero)
            {
                way = AlongBoth(way, wall, ground);
                wall = new Vector3(wall.X, 0, wall.Z).Normalized();
            }
            else
            {
                way -= wall * Vector3.Dot(way, wall);
            }

            velocity -= wall * Math.Min(Vector3.Dot(velocity, wall), 0);
            // In a corner only the way along both walls is left.
            if (before != Vector3.Zero && Vector3.Dot(way, before) < -1e-6f)
                way = ground != Vector3.Zero ? Vector3.Zero : AlongBoth(way, wall, before);
            // Between two walls that each lead to the other one the walker would run to and fro.
            if (Vector3.Dot(way, wanted) <= 0)
                return;
            before = wall;
        }
    }

    private static Vector3 AlongBoth(Vector3 way, Vector3 one, Vector3 other)
    {
        var edge = Vector3.Cross(one, other).Normalized();
        return edge * Vector3.Dot(way, edge);
    }

    private void PushApart()
    {
        for (var i = 0; i < _count; i++)
            LeaveWalls(ref _walkers[i]);
        for (var round = 0; round < Rounds; round++)
        {
            var touching = false;
            for (var i = 0; i < _pairCount; i++)
                touching |= Separate(_pairs[i], round);
            if (!touching)
                return;
            for (var i = 0; i < _count; i++)
            {
                if (_walkers[i].PushedIn == round)
                    LeaveWalls(ref _walkers[i]);
            }
        }
    }

    private bool Separate(in Pair pair, int round)
    {
        ref var a = ref _walkers[pair.A];
        ref var b = ref _walkers[pair.B];
        // Neither has been pushed since they were found apart.
        if (Math.Max(a.PushedIn, b.PushedIn) < round - 1)
            return false;
        var (x, z) = (pair.X + a.Move.X - b.Move.X, pair.Z + a.Move.Z - b.Move.Z);
        if (x * x + z * z >= pair.Near * pair.Near)
            return false;
        var volume = pair.Own.Volume;
        volume.Center += a.Move - b.Move;
        var gap = Volume.Gap(volume, pair.Other.Volume, out var normal);
        if (gap >= -1e-4f)
            return false;
        var push = normal * Math.Min(-gap, LongestPush);
        var weight = a.Body.Mass + b.Body.Mass;
        var share = weight > 0 ? b.Body.Mass / weight : 0.5f;
        Push(ref a, Free(push * share, a.Body.Frozen));
        Push(ref b, Free(push * (share - 1), b.Body.Frozen));
        a.PushedIn = b.PushedIn = round;
        return true;
    }

    /// <summary>Moves a walker aside, along the walls in its way and never through one, however many press.</summary>
    private void Push(ref Walker walker, Vector3 way)
    {
        for (var pass = 0; pass < 2; pass++)
        {
            var length = way.Length();
            if (length < 1e-5f || Vector3.DistanceSquared(walker.Move + way, walker.Walked) > Reach * Reach)
                return;
            var direction = way / length;
            var distance = length;
            var wall = Vector3.Zero;
            for (var i = walker.FirstWall; i < walker.WallEnd; i++)
            {
                if (direction.Y > -1e-4f && _walls[i].IsBelow(walker.Move) || _walls[i].IsBeyond(walker.Move, direction * distance))
                    continue;
                var own = _walls[i].Own.Volume;
                own.Center += walker.Move;
                if (Volume.Sweep(own, direction, distance, _walls[i].Other.Volume, out var near, out var normal))
                    (distance, wall) = (near, normal);
            }

            walker.Move += direction * distance;
            if (wall == Vector3.Zero)
                return;
            way -= direction * distance;
            way -= wall * Vector3.Dot(way, wall);
        }
    }

    private void LeaveWalls(ref Walker walker)
    {
        for (var i = walker.FirstWall; i < walker.WallEnd; i++)
        {
            // Most of these are the ground that the walker stands on.
            if (_walls[i].IsBelow(walker.Move) || _walls[i].IsBeyond(walker.Move, Vector3.Zero))
                continue;
            var own = _walls[i].Own.Volume;
            own.Center += walker.Move;
            var gap = Volume.Gap(own, _walls[i].Other.Volume, out var normal);
            if (gap < -Volume.Touch)
                Push(ref walker, normal * Math.Min(-gap, LongestPush));
        }
    }
}
