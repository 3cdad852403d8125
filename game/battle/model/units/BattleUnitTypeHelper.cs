namespace Vortane.Core.Battle.Shared;

/// <summary>The tags that distinguish players' objects from bots'.</summary>
public static class BattleUnitTypeHelper
{
    public const string Player = nameof(BattleUnitType.Player);
    public const string Bot = nameof(BattleUnitType.Bot);

    public static BattleUnitType FromString(string type) => Enum.Parse<BattleUnitType>(type);
}
