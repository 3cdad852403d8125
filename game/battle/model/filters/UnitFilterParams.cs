namespace Vortane.Core.Battle.Shared;

/// <summary>Which units something is for. What is no unit counts as a bot.</summary>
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

    /// <summary>None lets nobody in.</summary>
    [field: Authored] public UnitType UnitTypeSelector { get; set; }

    /// <summary>Counts as soon as players are let in, for bots too.</summary>
    [field: Authored] public PlayerType PlayerTypeSelector { get; set; }

    [field: Authored] public UnitFilterPropertyParam[] PropertiesSelector { get; set; } = [];

    public bool IsPlayerTypeActual => (UnitTypeSelector & UnitType.Player) != 0;
}
