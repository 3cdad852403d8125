namespace Vortane.Core.Battle.Shared;

/// <summary>Which units something applies to. Anything that is no unit counts as a bot.</summary>
public sealed class UnitFilterParams
{
    [Flags]
    public enum UnitType
    {
        Player = 1,
        Bot = 2,
    }

    [Flags]
    public enum PlayerType
    {
        LocalPlayer = 1,
        NonLocalPlayer = 2,
    }

    /// <summary>Without a flag, no unit matches.</summary>
    [field: Authored] public UnitType UnitTypeSelector { get; set; }

    /// <summary>
    /// Only used if players are included. Then it applies to bots too, which count as
    /// <see cref="PlayerType.NonLocalPlayer"/>.
    /// </summary>
    [field: Authored] public PlayerType PlayerTypeSelector { get; set; }

    /// <summary>A unit has to meet all of them.</summary>
    [field: Authored] public UnitFilterPropertyParam[] PropertiesSelector { get; set; } = [];

    public bool IsPlayerTypeActual => (UnitTypeSelector & UnitType.Player) != 0;

    /// <param name="target">A unit, or a component of the same object.</param>
    public bool IsMatching(object? target)
    {
        var unit = target switch
        {
            UnitNetwork itself => itself,
            SceneObject thing => thing.Get<UnitNetwork>(),
            SceneComponent component => component.Get<UnitNetwork>(),
            _ => null,
        };
        if ((UnitTypeSelector & TypeOf(unit)) == 0)
            return false;
        if (IsPlayerTypeActual && (PlayerTypeSelector & (unit is { IsLocalPlayer: true } ? PlayerType.LocalPlayer : PlayerType.NonLocalPlayer)) == 0)
            return false;
        foreach (var property in PropertiesSelector)
        {
            if (!property.IsMatching(unit))
                return false;
        }

        return true;
    }

    public void CopyParams(UnitFilterParams filterParams)
    {
        UnitTypeSelector = filterParams.UnitTypeSelector;
        PlayerTypeSelector = filterParams.PlayerTypeSelector;
        PropertiesSelector = Array.ConvertAll(filterParams.PropertiesSelector, property => property.Copy());
    }

    private static UnitType TypeOf(UnitNetwork? unit) => unit?.UnitType switch
    {
        BattleUnitType.Player => UnitType.Player,
        BattleUnitType.Bot or null => UnitType.Bot,
        var other => throw new ArgumentOutOfRangeException(nameof(unit), $"{nameof(UnitFilterParams)} can't handle {nameof(BattleUnitType)}.{other}"),
    };
}
