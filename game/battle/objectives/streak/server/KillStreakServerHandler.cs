/*
 * Runs the streak on the server. A death reported by the damage service reaches OnDied, which lets
 * dead bots through to ExtendStreak. That records the kill in KillStreakState, asks
 * StreakBonusMediator for a bonus when one is due and restarts the cooldown. If the timer elapses
 * first, OnElapsed clears the state and the next kill counts as 1.
 */
namespace Vortane.Core.Network.Server;

/// <summary>
/// Counts the robots that are killed without a long pause, by any player, and drops a bonus after a certain number.
/// </summary>
public sealed class KillStreakServerHandler : IDisposable
{
    private readonly Subscriptions _subscriptions = new();
    private readonly SimulationTime _simulationTime;
    private readonly ILogger<KillStreakServerHandler> _logger;
    private readonly KillStreakState _streakState;
    private readonly KillStreakConfig _config;
    private readonly StreakBonusMediator _bonusMediator;
    private readonly IReadOnlyObjectCollection<uint, UnitNetwork> _unitCollection;
    private readonly IRandom _random;
    private readonly Timer _streakTimer;

    public KillStreakServerHandler(
        IDamageService damageService, SimulationTime simulationTime, ILogger<KillStreakServerHandler> logger, KillStreakState streakState,
        KillStreakConfig config, StreakBonusMediator bonusMediator, IReadOnlyObjectCollection<uint, UnitNetwork> unitCollection, IRandom random)
    {
        _simulationTime = simulationTime;
        _logger = logger;
        _streakState = streakState;
        _config = config;
        _bonusMediator = bonusMediator;
        _unitCollection = unitCollection;
        _random = random;
        _streakTimer = new(config.StreakCooldown, ignoreTimeScale: false);
        _subscriptions.Add(OnElapsed, on => _streakTimer.Elapsed += on, off => _streakTimer.Elapsed -= off);
        _subscriptions.Add(OnDied, on => damageService.Died += on, off => damageService.Died -= off);
    }

    public void Dispose()
    {
        // Handlers are detached before the timer is disposed; the damage service would otherwise
        // keep calling this object.
        _subscriptions.Dispose();
        _streakTimer.Dispose();
    }

    /// <summary>A boss that has only changed its phase does not count yet.</summary>
    private void OnDied(DiedEventData data)
    {
        // A unit that is missing from the collection or already destroyed is skipped, as is any
        // unit that is not a bot.
        if (_unitCollection.TryGet(data.DiedId, out var unit) && unit.Exists() && unit is { UnitType: BattleUnitType.Bot, UnitNetworkState.IsDead: true })
            ExtendStreak(unit);
    }

    private void ExtendStreak(UnitNetwork bot)
    {
        // Stopping here and starting below gives each kill the full cooldown: with 5 s, kills at
        // 0, 4 and 8 s form one streak that ends at 13 s.
        _streakTimer.Stop();
        _streakState.AddCount(bot.NetId, _simulationTime.Time);
        // The kill is already counted at this point, so with KillsForBonus at 5 the 5th, 10th and
        // 15th kills drop a bonus. The check for more than 0 also keeps the remainder from
        // dividing by zero.
        if (_config.KillsForBonus > 0 && _streakState.StreakCount % _config.KillsForBonus == 0)
            CreateBonus(bot.Identity);
        _streakTimer.Start();
    }

    private void CreateBonus(NetObject source)
    {
        // An empty list has no index to draw, so the streak goes on without a drop.
        if (_config.BonusConfigs.Count == 0)
        {
            _logger.LogWarning($"{_config} has no bonusConfigs, so the streak drops nothing.");
            return;
        }

        // The upper bound is used as exclusive: 3 configs give an index from 0 to 2.
        var bonus = _config.BonusConfigs[_random.Range(0, _config.BonusConfigs.Count)];
        _bonusMediator.CreateBonus(bonus, source);
        _logger.LogInfo($"Create bonus for [netId:{source.NetId}] from config [Id:{bonus.Id}]");
    }

    private void OnElapsed()
    {
        // Logged before the reset, after which the count would read 0.
        _logger.LogInfo($"Total kill streak: {_streakState.StreakCount}. Streak finished!");
        _streakState.ResetStreak();
    }
}
