/*
 * Plays one fighter of a mock battle: each frame it drifts towards a random goal near home and
 * turns to the nearest standing member of the other side. The fighters share one list, which Enemy
 * searches, and Fight calls Suffer on the one it finds at the moment of the shot. Suffer lowers
 * its life and, once none is left, sets the time of return. That time is also the flag for being
 * down: Frame only waits until Return clears it.
 */
using Engine;

namespace Gallery;

/// <summary>A character that looks busy in a battle: runs about near home, shoots at the next enemy, falls and returns.</summary>
internal sealed class Fighter(Vector3 home, bool isHero, List<Fighter> all) : SceneComponent
{
    private const float Speed = 3.2f;

    private Animator _animator = null!;
    private SceneObject? _muzzle;
    private ParticleSystem _trail = null!, _flash = null!;
    private SoundSource _shot = null!;
    private Slider _health = null!;
    private Vector3 _goal, _velocity;
    /// <summary>
    /// Times of the world's clock. _returnsAt is 0 while the fighter stands.
    /// </summary>
    private double _nextShot, _nextGoal, _returnsAt;
    private float _life = 1;

    private bool IsHero => isHero;

    private bool IsDown => _returnsAt > 0;

    /// <summary>
    /// Needs an Animator on the same object, and a parent, because Bring puts its copies there.
    /// </summary>
    protected override void WhenCreated()
    {
        _animator = Get<Animator>()!;
        // Null if there is no such bone; Fight then plays a melee attack that does no damage.
        _muzzle = SceneObject.GetAllBelow<Transform>().Find(bone => bone.SceneObject.Name == "Muzzle")?.SceneObject;
        _trail = Bring(isHero ? "bullet-trail" : "bot-trail").Get<ParticleSystem>()!;
        _flash = Bring("muzzle-flash").Get<ParticleSystem>()!;
        _shot = SceneObject.Add<SoundSource>();
        _shot.Clip = World.Content.LoadNow<SoundClip>(isHero ? "dockhand1" : "laser");
        (_shot.Spatial, _shot.Volume) = (true, 0.4f);
        _health = AddBar();
        _goal = home;
    }

    protected override void Frame()
    {
        var now = World.Clock.Now;
        if (IsDown)
        {
            if (now > _returnsAt)
                Return();
            return;
        }

        if (now > _nextGoal)
        {
            _nextGoal = now + World.Sparks.Range(1.2f, 3f);
            _goal = home + new Vector3(World.Sparks.Range(-2.5f, 2.5f), 0, World.Sparks.Range(-1.5f, 1.5f));
        }

        var way = _goal - Transform.Position;
        // Close to the goal it halts, which also keeps Normalize from a zero vector.
        var wanted = way.Length() > 0.2f ? Vector3.Normalize(way) * Speed : Vector3.Zero;
        // A frame of 0.02 s closes 16 % of the gap in velocity; the limit of 1 keeps frames over
        // 0.125 s from overshooting.
        _velocity = Vector3.Lerp(_velocity, wanted, MathF.Min(World.Clock.Delta * 8, 1));
        Transform.Position += _velocity * World.Clock.Delta;
        if (Enemy() is { } enemy)
            Fight(enemy, now);
        // Comes after Fight, which turns the body. Running straight ahead at full speed gives
        // Forward 1 and Strafe 0.
        var local = Vector3.Transform(_velocity, Quaternion.Inverse(Transform.Rotation)) / Speed;
        _animator.Set("Forward", local.Z);
        _animator.Set("Strafe", local.X);
    }

    private void Fight(Fighter enemy, double now)
    {
        var way = enemy.Transform.Position - Transform.Position;
        Transform.Rotation = Transform.Rotation.RotateTowards(Angles.LookRotation(way), 400 * World.Clock.Delta);
        _animator.Set("Aiming", 1);
        if (now < _nextShot)
            return;
        _nextShot = now + World.Sparks.Range(0.3f, isHero ? 0.6f : 1.4f);
        if (_muzzle is null)
        {
            _animator.Set("AttackState", World.Sparks.Range(0, 3) * 0.5f);
            _animator.Trigger("Melee");
            return;
        }

        _animator.Trigger("Shot");
        var from = _muzzle.Transform.Position;
        _flash.Transform.Position = _trail.Transform.Position = from;
        var target = enemy.Transform.Position + Vector3.UnitY;
        _flash.Transform.Rotation = _trail.Transform.Rotation = Angles.LookRotation(target - from);
        _flash.Stop();
        _flash.Play();
        _trail.Emit(1);
        _shot.Play();
        // The damage is immediate, whatever the trail shows. A hero's shot costs 0.22, so the
        // fifth one fells an enemy with full life (4 x 0.22 = 0.88).
        enemy.Suffer(isHero ? 0.22f : 0.05f, target - Vector3.Normalize(way) * 0.3f);
    }

    private void Suffer(float damage, Vector3 place)
    {
        if (IsDown)
            return;
        Bring("hit").Transform.Position = place;
        _animator.Trigger("Hit");
        _life -= damage;
        _health.Value = _life;
        if (_life > 0)
            return;
        _animator.Trigger("Death");
        Bring("death").Transform.Position = Transform.Position + Vector3.UnitY * 0.8f;
        _health.SceneObject.Active = false;
        _returnsAt = World.Clock.Now + 2.5;
    }

    private void Return()
    {
        _returnsAt = 0;
        _life = 1;
        _health.Value = 1;
        _health.SceneObject.Active = true;
        _animator.Trigger("Respawn");
        Transform.Position = home;
        Bring("spawn").Transform.Position = home;
    }

    /// <summary>
    /// Squared distances are enough to compare; of equal ones the earlier in the list stays. Null
    /// when no opponent stands.
    /// </summary>
    private Fighter? Enemy()
    {
        Fighter? nearest = null;
        foreach (var other in all)
        {
            if (other.IsHero != isHero && !other.IsDown && (nearest is null || Distance(other) < Distance(nearest)))
                nearest = other;
        }

        return nearest;

        float Distance(Fighter other) => Vector3.DistanceSquared(other.Transform.Position, Transform.Position);
    }

    /// <summary>
    /// The copy goes below the parent, so an effect stays where it was put while the fighter runs
    /// on. Effects that start by themselves are destroyed when they stop, except the muzzle flash,
    /// which Fight plays again for each shot.
    /// </summary>
    private SceneObject Bring(string effect)
    {
        var copy = World.Copy(World.Content.LoadNow<SceneObject>("effects/" + effect), SceneObject.Parent!.Transform);
        if (copy.Get<ParticleSystem>() is { PlaysOnActivate: true } particles && effect is not "muzzle-flash")
            particles.OnStop = ParticleStop.Destroy;
        return copy;
    }

    private Slider AddBar()
    {
        var bar = new SceneObject(World, "Health", SceneObject, new UiRect());
        bar.Transform.LocalPosition = new Vector3(0, 2.25f, 0);
        // Turns the 120 by 18 units of the canvas into 1.2 by 0.18 in the world.
        bar.Transform.LocalScale = new Vector3(0.01f);
        bar.Add<Canvas>().Mode = CanvasMode.World;
        bar.Add<FacesCamera>();
        var rect = (UiRect)bar.Transform;
        rect.SizeDelta = new Vector2(120, 18);
        rect.AddPanel("barBack");
        var room = rect.AddRect("Room");
        room.Stretch(new Insets(3));
        var fill = room.AddPanel("bar");
        fill.ColorRole = isHero ? "good" : "bad";
        var slider = rect.SceneObject.Add<Slider>();
        slider.Bar = fill.Rect;
        slider.Value = 1;
        return slider;
    }

    private sealed class FacesCamera : SceneComponent
    {
        /// <summary>
        /// Runs late because Frame may have turned the fighter, and this child with it.
        /// </summary>
        protected override void LateFrame()
        {
            if (World.Cameras.Main is { } camera)
                Transform.Rotation = camera.Transform.Rotation;
        }
    }
}
