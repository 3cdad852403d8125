namespace Vortane.Core;

/// <summary>
/// Looks through the record with which a client joins: it can hold anything that can be written. Configs are known
/// ones already, for the codecs refuse all others.
/// </summary>
internal static class LobbyMemberCheck
{
    /// <summary>What is wrong with the record, to follow the name of its sender; none when it is right.</summary>
    public static string? FaultOf(LobbyMemberDto member)
    {
        var hero = member.Hero;
        if (string.IsNullOrEmpty(member.Player.Id))
            return "names no player";
        if (member.Player.Name is null)
            return "brings a player without a name";
        if (hero.Config is null)
            return "brings no hero";
        if (hero.Level < 0)
            return $"brings a hero of level {hero.Level}";
        if (hero.Equipments is null || hero.EquipmentSlotLevels is null)
            return "leaves out its equipment";
        foreach (var item in hero.Equipments)
        {
            if (item.Config is null || item.Level < 0 || !Enum.IsDefined(item.Rarity))
                return $"wears {item}";
        }

        foreach (var slot in hero.EquipmentSlotLevels)
        {
            if (slot.Level < 0 || !Enum.IsDefined(slot.Type))
                return $"has the slot {slot}";
        }

        return null;
    }
}
