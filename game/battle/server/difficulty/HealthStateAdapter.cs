namespace Vortane.Core.Battle.Server.Systems.DDA.Services;

/// <summary>The health of one robot, for the difficulty. Each change is applied on top of the earlier ones.</summary>
public sealed class HealthStateAdapter(IUnitHealthState healthState) : IHealthState
{
    private float _currentModifier = 1;

    public void ApplyModifier(float modifier)
    {
        CacheModifier(modifier);
        RecalculateHealthState();
    }

    public void RecalculateHealthState()
    {
        var missing = healthState.MaxHealth - healthState.Health;
        healthState.MaxHealth *= _currentModifier;
        healthState.Health = healthState.MaxHealth - missing;
    }

    /// <summary>Remembers it for the next calculation.</summary>
    public void CacheModifier(float modifier) => _currentModifier = modifier;
}
