namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// A boss's health over all phases, each with a config of its own. Each phase but the last ends at a share of its
/// health; what is left below that share never has to be shot down.
/// </summary>
internal static class UnitPhases
{
    /// <param name="first">The config of the first phase.</param>
    /// <param name="scale">The boss's real health as a multiple of the config's; it is the same in all phases.</param>
    public static float MaxHealth(UnitConfig first, float scale)
    {
        var sum = 0f;
        for (var at = first; at.Exists(); at = at.UnitPhaseConfig?.UnitConfig)
            sum += scale * at.Health * (1 - EndRatio(at));
        return sum;
    }

    /// <summary>The health that is left in all phases.</summary>
    public static float Health(UnitConfig config, float health, float maxHealth)
    {
        var scale = maxHealth / config.Health;
        for (var at = config; at?.UnitPhaseConfig is { } phase; at = phase.UnitConfig)
        {
            health = Math.Max(health - scale * at.Health * EndRatio(at), 0);
            if (phase.UnitConfig.Exists())
                health += scale * phase.UnitConfig.Health;
        }

        return health;
    }

    private static float EndRatio(UnitConfig config) => config.UnitPhaseConfig?.ApplyConditions.CurrentHealthRatio ?? 0;
}
