using System.Buffers;

namespace Engine;

/// <summary>
/// Creates particles and tracks their lifetimes. This also works without a window, so <see cref="Stopped"/> is raised
/// on a server, too. The scale of its object applies to the whole effect.
/// </summary>
public sealed class ParticleSystem : Renderer, Roll<ParticleSystem>.IMember
{
    [Authored] private ParticleSpace _space;
    [Authored] private bool _playsOnActivate = true;
    [Authored] private ParticleStop _onStop;

    /// <summary>In seconds. A looping system starts again after it.</summary>
    [Authored] private float _duration = 1;

    [Authored] private bool _loop;
    [Authored] private float _delay;
    [Authored] private float _rate;
    [Authored] private Burst[] _bursts = [];
    [Authored] private int _most = 200;

    [Authored] private Vector2 _life = new(0.5f, 1);
    [Authored] private Vector2 _speed = new(1, 2);
    [Authored] private Vector2 _size = new(0.2f, 0.3f);
    [Authored] private Vector2 _angle;
    [Authored] private Vector2 _spin;
    [Authored] private Color _color = Color.White;
    [Authored] private Color? _colorTo;

    /// <summary>Particles start within a sphere of this radius, which the flatness compresses.</summary>
    [Authored] private float _radius;

    [Authored] private float _flatness;

    /// <summary>Half the angle of the cone around the forward direction, in degrees. 180 is all directions.</summary>
    [Authored] private float _cone = 180;

    [Authored] private float _gravity;
    [Authored] private float _drag;

    /// <summary>The appearance over a particle's lifetime, from start to end.</summary>
    [Authored] private Color[] _colors = [Color.White, Color.White.WithAlpha(0)];

    [Authored] private float[] _sizes = [1, 1];

    /// <summary>How much particles are stretched in the direction of their movement, for sparks and rain.</summary>
    [Authored] private float _stretch;

    /// <summary>Whether particles lie flat on the ground instead of facing the camera, for waves and rings.</summary>
    [Authored] private bool _liesFlat;

    /// <summary>The layers of colliders that end particles. Triggers don't.</summary>
    [Authored] private LayerMask _collidesWith;

    /// <summary>
    /// The system starts this much earlier, so that particles due exactly at the beginning are created in the first
    /// step.
    /// </summary>
    private const double Moment = 1e-6;

    private const float ShortestLife = 0.001f;

    private Particle[] _particles = [];
    private int _count;
    private double _time;
    private double _emitted;
    private bool _owesNotice;

    int Roll<ParticleSystem>.IMember.Place { get; set; }

    public ParticleSpace Space => _space;

    public Color StartColor
    {
        get => _color;
        set => (_color, _colorTo) = (value, null);
    }

    public Vector2 StartSize
    {
        get => _size;
        set => _size = value;
    }

    /// <summary>The minimum and the maximum.</summary>
    public Vector2 StartSpeed
    {
        get => _speed;
        set => _speed = value;
    }

    public LayerMask CollidesWith
    {
        get => _collidesWith;
        set => _collidesWith = value;
    }

    public bool PlaysOnActivate => _playsOnActivate;

    public ParticleStop OnStop
    {
        get => _onStop;
        set => _onStop = value;
    }

    /// <summary>In units of the world, because it scales with the effect.</summary>
    public float Gravity => _gravity * Transform.WorldScale.Y;

    public float Drag => _drag;
    public float Stretch => _stretch;
    public bool LiesFlat => _liesFlat;
    public IReadOnlyList<Color> ColorsOverLife => _colors;
    public IReadOnlyList<float> SizesOverLife => _sizes;

    public bool IsPlaying { get; private set; }

    public bool IsAlive => IsPlaying || _count > 0;

    public ReadOnlySpan<Particle> Particles => _particles.AsSpan(0, _count);

    /// <summary>
    /// Raised once after each start, when this system and those below it create no more particles and the last one has
    /// gone. Only with <see cref="ParticleStop.Notify"/>.
    /// </summary>
    public event Action? Stopped;

    /// <summary>Plays this system and all below it. Those that already play continue.</summary>
    public void Play()
    {
        foreach (var system in World.Particles.Tree(this))
            system.PlaySelf();
    }

    /// <summary>Stops creating particles, here and below. Existing ones continue.</summary>
    public void Stop()
    {
        foreach (var system in World.Particles.Tree(this))
            system.IsPlaying = false;
    }

    /// <summary>Creates a number of particles at once, even while the system is stopped.</summary>
    public void Emit(int count)
    {
        if (!IsWorking)
            return;
        for (var i = 0; i < count; i++)
            Add();
        Wake();
    }

    internal void Step(float seconds)
    {
        var now = World.Clock.Now;
        for (var i = 0; i < _count;)
        {
            if (now - _particles[i].Born >= _particles[i].Life)
                _particles[i] = _particles[--_count];
            else
                i++;
        }

        if (IsPlaying)
            Emission(seconds);
        if (!_owesNotice || IsTreeAlive())
            return;
        Rest();
        if (_onStop == ParticleStop.Notify)
            Notify();
        else if (_onStop == ParticleStop.Destroy)
            SceneObject.Destroy();
    }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        if (_playsOnActivate)
            PlaySelf();
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        Rest();
        IsPlaying = false;
        _count = 0;
        Exchange([]);
    }

    /// <summary>Registers the system for updates. Most systems of a battle only wait to be played.</summary>
    private void Wake()
    {
        if (!_owesNotice)
            World.Particles.Add(this);
        _owesNotice = true;
    }

    private void Rest()
    {
        if (_owesNotice)
            World.Particles.Remove(this);
        _owesNotice = false;
    }

    private bool IsTreeAlive()
    {
        if (IsAlive)
            return true;
        foreach (var system in World.Particles.Tree(this))
        {
            if (system.IsAlive)
                return true;
        }

        return false;
    }

    private void PlaySelf()
    {
        if (IsPlaying || !IsWorking)
            return;
        IsPlaying = true;
        Wake();
        _time = -_delay - Moment;
        _emitted = 0;
    }

    private void Emission(float seconds)
    {
        var before = _time;
        _time += seconds;
        while (_time >= 0)
        {
            var end = Math.Min(_time, _duration);
            foreach (var burst in _bursts)
            {
                for (var i = 0; i < burst.Count && burst.Time > before && burst.Time <= end; i++)
                    Add();
            }

            _emitted += _rate * (end - Math.Max(before, 0));
            for (; _emitted >= 1; _emitted--)
                Add();
            if (_time < _duration)
                return;
            if (!_loop || _duration <= 0)
            {
                IsPlaying = false;
                return;
            }

            _time -= _duration;
            before = -Moment;
        }
    }

    private void Add()
    {
        if (_count >= _most)
            return;
        if (_count == _particles.Length)
            Grow();
        var random = World.Sparks;
        var position = random.InBall() * _radius;
        position.Y *= 1 - _flatness;
        var velocity = Direction(random) * random.Range(_speed.X, _speed.Y);
        var life = MathF.Max(random.Range(_life.X, _life.Y), ShortestLife);
        var size = random.Range(_size.X, _size.Y);
        if (_collidesWith.Bits != 0)
            life = LifeUntilHit(Transform.PointToWorld(position), Transform.SizeToWorld(velocity), life);
        if (_space == ParticleSpace.World)
            (position, velocity, size) = (Transform.PointToWorld(position), Transform.SizeToWorld(velocity), size * Transform.WorldScale.X);
        _particles[_count++] = new Particle
        {
            Position = position,
            Velocity = velocity,
            Born = World.Clock.Now,
            Life = life,
            Size = size,
            Angle = random.Range(_angle.X, _angle.Y),
            Spin = random.Range(_spin.X, _spin.Y),
            Color = _colorTo is { } to ? Color.Lerp(_color, to, random.Range(0f, 1f)) : _color,
        };
    }

    private void Grow()
    {
        var larger = ArrayPool<Particle>.Shared.Rent(Math.Max(16, _count * 2));
        Particles.CopyTo(larger);
        Exchange(larger);
    }

    /// <summary>Reuses the arrays of finished effects, because effects come and go all the time.</summary>
    private void Exchange(Particle[] particles)
    {
        if (_particles.Length > 0)
            ArrayPool<Particle>.Shared.Return(_particles);
        _particles = particles;
    }

    /// <summary>
    /// Determines the lifetime of a particle with a single ray at its start. Gravity changes its way too little to
    /// matter.
    /// </summary>
    private float LifeUntilHit(Vector3 position, Vector3 velocity, float life)
    {
        var speed = velocity.Length();
        // The time that it would need for this distance without drag.
        var free = _drag > 0 ? (1 - MathF.Exp(-_drag * life)) / _drag : life;
        if (!World.Physics.Ray(position, velocity, speed * free, out var hit, _collidesWith, hitTriggers: false))
            return life;
        free = hit.Distance / speed;
        return MathF.Max(_drag > 0 ? -MathF.Log(1 - _drag * free) / _drag : free, ShortestLife);
    }

    private Vector3 Direction(RandomSource random)
    {
        // Distributed evenly over the directions in the cone.
        var cos = random.Range(MathF.Cos(_cone * MathF.PI / 180), 1f);
        var sin = MathF.Sqrt(Math.Max(0, 1 - cos * cos));
        var (y, x) = MathF.SinCos(random.Range(0, MathF.Tau));
        return new Vector3(x * sin, y * sin, cos);
    }

    private void Notify()
    {
        foreach (var listener in Delegate.EnumerateInvocationList(Stopped))
        {
            try
            {
                listener();
            }
            catch (Exception failure)
            {
                World.Log.Exception(failure, ToString());
            }
        }
    }

    public sealed class Burst
    {
        [Authored] private float _time;
        [Authored] private int _count = 10;

        public float Time => _time;
        public int Count => _count;
    }
}
