namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>
/// A boss's health over all the configs that he goes through. Each phase but the last ends at a part of its health;
/// what would be left below that is never fought for.
/// </summary>
internal static class UnitPhases
{
    /// <param name="first">Where he began.</param>
    /// <param name="scale">What he really has, as a part of what stands in his present config; it holds for all of them.</param>
    public static float MaxHealth(UnitConfig first, float scale)
    {
        var sum = 0f;
        for (var at = first; at.Exists(); at = at.UnitPhaseConfig?.UnitConfig)
            sum += scale * at.Health * (1 - EndRatio(at));
        return sum;
    }

    /// <summary>What is left to be fought for.</summary>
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
