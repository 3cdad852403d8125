namespace Vortane.Core.Battle.Server.Systems;

/// <summary>
/// The recovery of one unit's health: it pauses after a hit, then the health grows as long as the unit's config, or an
/// effect, allows it. The pause is counted in game time, the growth in real time.
/// </summary>
public sealed class RecoverableHandler(World world, uint netId, IHpAutoRecoverable unit, IHealingService healingService)
{
    /// <summary>The time of the last hit; null when the pause after it is over.</summary>
    private double? _damageTime;

    public uint NetId { get; } = netId;

    /// <summary>The unit has left the battle, or its pooled object is another unit by now.</summary>
    public bool IsGone => !unit.Exists() || unit.Identity?.NetId != NetId;

    public void GetDamage() => _damageTime = world.Clock.Now;

    public void StartRecovery() => _damageTime = null;

    /// <summary>Called once a frame.</summary>
    public void Tick()
    {
        if (unit.Config is not { PercentPerSecond: > 0 } config || unit.State.IsDead || unit.State.IsHealthFull)
            return;
        if (_damageTime + config.DamageCooldown > world.Clock.Now)
            return;
        _damageTime = null;
        healingService.Heal(new HealingSourceDto(config.PercentPerSecond * unit.State.MaxHealth * world.Clock.RealDelta, HealingType.AutoRecovery), unit, unit);
    }
}
