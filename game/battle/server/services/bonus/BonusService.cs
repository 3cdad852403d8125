/*
 * Gives the effects of a streak bonus to players on the server. ApplyBonus chooses the players by
 * the coverage in the config, and ApplyEffects creates a state for each effect that a player can
 * receive and adds it to that player. ComponentConstruct has to run first, since it supplies the
 * fields that both use.
 */
namespace Vortane.Core.Services;

/// <inheritdoc cref="IBonusService"/>
public sealed class BonusService : NetComponent, IBonusService
{
    private ILogger<BonusService> _logger = null!;
    private UnitEffectStateFactory _effectStateFactory = null!;
    private PlayerCollectionDecorator _playerCollection = null!;

    [Inject]
    public void ComponentConstruct(ILogger<BonusService> logger, UnitEffectStateFactory effectStateFactory, PlayerCollectionDecorator playerCollection) =>
        (_logger, _effectStateFactory, _playerCollection) = (logger, effectStateFactory, playerCollection);

    public void ApplyBonus(StreakBonusConfig config, NetObject collectorIdentity)
    {
        if (!CheckServer())
            return;
        switch (config.Coverage)
        {
            case StreakBonusCoverage.AllPlayers:
                foreach (var player in _playerCollection)
                    ApplyEffects(config, player);
                break;
            case StreakBonusCoverage.OnlyCollector:
                // A collector who is not among the players gets nothing, and no error is raised.
                if (_playerCollection.TryGet(collectorIdentity.NetId, out var collector))
                    ApplyEffects(config, collector);
                break;
            // A new coverage needs its own case, or the bonus throws before it gives any effect.
            default:
                throw new ArgumentOutOfRangeException(nameof(config), config.Coverage, $"{config.Id} has an unknown coverage.");
        }
    }

    private void ApplyEffects(StreakBonusConfig config, UnitNetwork unit)
    {
        foreach (var effect in config.Effects)
        {
            // Checked for each effect: a unit that cannot receive one of three still gets the
            // other two.
            if (unit.CanReceiveUnitEffect(effect))
                unit.ServerAddUnitEffect(_effectStateFactory.Create(effect, unit.Identity));
        }

        _logger.LogInfo($"Apply bonus {config.Id} to unit {unit.SceneObject.Name}");
    }
}
