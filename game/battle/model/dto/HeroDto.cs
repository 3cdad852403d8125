namespace Vortane.Core.Network.Shared;

/// <summary>The hero that somebody brings into a battle, with all that she wears.</summary>
public readonly record struct HeroDto(UnitConfig Config, int Level, EquipmentDto[] Equipments, List<EquipmentSlotDto> EquipmentSlotLevels);
