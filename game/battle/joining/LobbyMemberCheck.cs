namespace Vortane.Core;

/// <summary>
/// Checks the record with which a client joins, because a client can send anything. Configs in it are always known
/// ones, for the codecs refuse all others.
/// </summary>
internal static class LobbyMemberCheck
{
    /// <summary>No item or slot has such a high level. With much higher numbers a hero would be too fast for the world.</summary>
    private const int HighestLevel = 100;

    /// <summary>
    /// All players receive these identifiers: long ones, sent again and again, would cost those on slow lines their
    /// connections. Real ones are far shorter.
    /// </summary>
    private const int LongestId = 100;

    /// <summary>The error in the record, worded to follow the name of its sender; null if it is valid.</summary>
    public static string? FaultOf(LobbyMemberDto member)
    {
        var hero = member.Hero;
        if (string.IsNullOrEmpty(member.Player.Id))
            return "names no player";
        if (member.Player.Id.Length > LongestId || member.Player.AvatarId?.Length > LongestId)
            return "brings an endless identifier";
        if (member.Player.Name is null)
            return "brings a player without a name";
        if (hero.Config is null)
            return "brings no hero";
        if (hero.Config.Hero is null || hero.Config.IsBoss)
            return $"brings {hero.Config}, who is no hero";
        if (hero.Level < 0 || hero.Config.UpgradeTable is { } table && table.GetLevelData(hero.Level) is null)
            return $"brings a hero of level {hero.Level}";
        if (hero.Equipments is null || hero.EquipmentSlotLevels is null)
            return "leaves out its equipment";
        var worn = new HashSet<EquipmentType>();
        foreach (var item in hero.Equipments)
        {
            if (item.Config is null || item.Level is < 0 or > HighestLevel || !Enum.IsDefined(item.Rarity) || !worn.Add(item.Config.Type))
                return $"wears {item.Config} of level {item.Level}";
        }

        foreach (var slot in hero.EquipmentSlotLevels)
        {
            if (slot.Level is < 0 or > HighestLevel || !Enum.IsDefined(slot.Type))
                return $"has the slot {slot}";
        }

        return null;
    }
}
