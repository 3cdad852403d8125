namespace Vortane.Core.Battle.Client;

/// <summary>
/// A weapon in the hand of a unit. It plays the sound and the flash of each shot, a trail for each bullet, and the
/// effects of bullets on walls.
/// </summary>
public sealed class WeaponView : SceneComponent
{
    /// <summary>The opacity of other players' trails.</summary>
    [Authored] public float AllyTrailsAlpha = 0.5f;

    /// <summary>The size of trails that nothing stops.</summary>
    [Authored] public float PiercingTrailsSizeMultiplier = 2;

    /// <summary>The layers that stop those trails.</summary>
    [Authored] public LayerMask PiercingTrailsLayerMask;

    /// <summary>The point where the hand holds it; the weapon's origin unless it is set.</summary>
    [Authored] private Transform? _pivot;

    [Authored] private ParticleSystemEmitter? _shootTrails;
    [Authored] private ParticleSystemEmitter? _sparks;
    [Authored] private SoundClip[] _shootClips = [];

    private readonly Subscriptions _subscriptions = new();
    private UnitNetwork? _unit;
    private IWallImpactFxSystem? _wallImpactFx;
    private IRangeWeapon? _rangeWeapon;
    private Animator? _animator;
    private AudioService? _audioService;

    public event Action? OnShoot;

    public Transform Pivot => _pivot ?? Transform;

    public void Init(UnitNetwork unit, IWallImpactFxSystem? wallImpactFx, IRangeWeapon? rangeWeapon, Animator? animator, AudioService? audioService)
    {
        _unit = unit;
        _wallImpactFx = wallImpactFx;
        _rangeWeapon = rangeWeapon;
        _animator = animator;
        _audioService = audioService;
        _subscriptions.Dispose();
        var (logic, caster) = (unit.ShootingLogic, unit.UnitRangeAttackCaster);
        _subscriptions.Add<Action>(Shoot, on => logic.OnShoot += on, off => logic.OnShoot -= off);
        if (caster is not null)
            _subscriptions.Add<Action<RayHit>>(OnWall, on => caster.OnWall += on, off => caster.OnWall -= off);
        if (_shootTrails is { } trails)
        {
            if (unit is { UnitType: BattleUnitType.Player, IsLocalPlayer: false })
                trails.MultiplyAlpha(AllyTrailsAlpha);
            Prepare(trails);
        }

        if (_sparks is { } sparks)
            Prepare(sparks);
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private static void Prepare(ParticleSystemEmitter emitter)
    {
        emitter.SceneObject.Active = true;
        emitter.Stop();
    }

    private void Shoot()
    {
        if (!_unit.Exists() || _rangeWeapon is null)
            return;
        OnShoot?.Invoke();
        if (_shootClips.Length > 0)
            _audioService?.SmallWorldFx.Play(_shootClips[World.Sparks.Range(0, _shootClips.Length)], Transform.Position);
        if (_shootTrails is { } trails)
            SendTrails(trails, _unit, _rangeWeapon);
        _sparks?.Play();
        if (_rangeWeapon.AttackAnimation.Length > 0)
            _animator?.Trigger(_rangeWeapon.AttackAnimation);
    }

    private void SendTrails(ParticleSystemEmitter trails, UnitNetwork unit, IRangeWeapon weapon)
    {
        // The directions of the real bullets: drawing them again would give others.
        if (unit.UnitRangeAttackCaster?.LastDirections is not { } directions)
            return;
        if (unit.PiercingBullets)
        {
            trails.SetCollidesWithMask(PiercingTrailsLayerMask);
            trails.SetSizeMultiplier(PiercingTrailsSizeMultiplier);
        }
        else
        {
            trails.ResetCollidesWithMask();
            trails.SetSizeMultiplier(1);
        }

        trails.Transform.Position = unit.ShootPoint;
        trails.SetStartSpeed(weapon.BulletSpeed);
        for (var i = 0; i < directions.Count; i++)
        {
            trails.Transform.Forward = directions[i];
            trails.Emit(1);
        }
    }

    private void OnWall(RayHit hit) => _wallImpactFx?.Play(hit);
}
