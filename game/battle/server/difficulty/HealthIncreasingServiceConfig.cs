namespace Vortane.Core.Battle.Server.Systems.DDA.Services;

/// <summary>The factors of the robots' health for each number of players.</summary>
public sealed class HealthIncreasingServiceConfig : Asset, IConfig, INormalised
{
    [Authored] private HealthModifierPerDdaLevel[] _defaultModifiers = [];
    [Authored] private EntitiesData[] _overrideEntitiesData = [];
    private Dictionary<string, HealthModifierPerDdaLevel[]>? _overrideIds;

    public string Id => Name;

    /// <summary>
    /// The factor of the highest level that is not above the given one. Below the first level the last one is used.
    /// </summary>
    public float GetModifier(int level, string configId)
    {
        _overrideIds ??= _overrideEntitiesData.SelectMany(data => data.Entities, (data, unit) => (unit.Id, data.Modifiers)).ToDictionary();
        var modifiers = _overrideIds.GetValueOrDefault(configId, _defaultModifiers);
        for (var i = 1; i < modifiers.Length; i++)
        {
            if (modifiers[i - 1].DdaLevel <= level && level < modifiers[i].DdaLevel)
                return modifiers[i - 1].HealthModifier;
        }

        return modifiers is [.., var last] ? last.HealthModifier : 1;
    }

    void INormalised.Normalise(string address)
    {
        foreach (var modifiers in _overrideEntitiesData.Select(data => data.Modifiers).Prepend(_defaultModifiers))
            Array.Sort(modifiers, (one, other) => one.DdaLevel.CompareTo(other.DdaLevel));
    }

    /// <summary>Units with factors of their own; each is in one group at most.</summary>
    public sealed class EntitiesData
    {
        [field: Authored] public HealthModifierPerDdaLevel[] Modifiers { get; init; } = [];

        [field: Authored] public IReadOnlyList<UnitConfig> Entities { get; init; } = [];
    }
}
