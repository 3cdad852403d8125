/*
 * Nests who the player is and what his hero carries into one network message. The unit and
 * equipment configs inside travel as identifiers, through the codecs that NetworkConfigSync adds.
 */
namespace Vortane.Core;

/// <summary>What a client sends when it joins a battle.</summary>
public readonly record struct LobbyMemberDto(PlayerDto Player, HeroDto Hero) : INetMessage;

public readonly record struct PlayerDto(string Id, string Name, string? AvatarId);

public readonly record struct HeroDto(UnitConfig Config, int Level, EquipmentDto[] Equipments, List<EquipmentSlotDto> EquipmentSlotLevels);

public readonly record struct EquipmentDto(EquipmentItemConfig Config, EntityRarity Rarity, int Level);

public readonly record struct EquipmentSlotDto(EquipmentType Type, int Level);
