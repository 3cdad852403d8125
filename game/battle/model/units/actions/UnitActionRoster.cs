namespace Vortane.Core.Battle;

/// <summary>
/// All actions of a kind of unit, besides moving and fighting. Of several for the same occasion one is chosen at
/// random.
/// </summary>
public sealed class UnitActionRoster : Asset
{
    private static readonly IRandom Random = new GlobalRandom();
    private Dictionary<UnitActionTypes, List<UnitActionConfig>>? _cache;

    [field: Authored] public UnitActionConfig[] Actions { get; init; } = [];

    public bool TryGetAction(UnitActionTypes type, [NotNullWhen(true)] out UnitActionConfig? config)
    {
        config = ActionsOf(type)?[0];
        return config is not null;
    }

    public bool TryGetRandomAction(UnitActionTypes type, [NotNullWhen(true)] out UnitActionConfig? config)
    {
        config = ActionsOf(type) is { } actions ? Random.List(actions) : null;
        return config is not null;
    }

    private List<UnitActionConfig>? ActionsOf(UnitActionTypes type)
    {
        _cache ??= Actions.GroupBy(action => action.Type).ToDictionary(group => group.Key, group => group.ToList());
        return _cache.GetValueOrDefault(type);
    }
}
