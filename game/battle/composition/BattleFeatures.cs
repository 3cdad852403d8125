namespace Vortane.Core;

/// <summary>All features of a battle.</summary>
public static class BattleFeatures
{
    /// <summary>The order of every pass: a feature can resolve what earlier ones have bound.</summary>
    public static IReadOnlyList<BattleFeature> All { get; } =
    [
        new ServiceFeature(),
        new FeedbackFeature(),
        new LocalPlayerFeature(),
        new UnitFeature(),
        new DifficultyFeature(),
        new JoiningFeature(),
        new ShootingTargetFeature(),
        new TrapFeature(),
        new TotemFeature(),
        new BotSpawnerFeature(),
        new MineFeature(),
        new UnitEffectsAreaFeature(),
        new RocketStrikeFeature(),
        new ChainLightningFeature(),
        new ShieldFeature(),
        new LinkFeature(),
        new WaveFeature(),
        new EnergyCapsuleFeature(),
        new KillStreakFeature(),
        new LootFeature(),
        new CardFeature(),
        new SurvivalFeature(),
        new CameraFeature(),
        new TutorialFeature(),
        new HudFeature(),
        new MissionScoreFeature(),
        new ActivityFeature(),
    ];
}
