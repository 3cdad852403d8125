namespace Vortane.Core.Network.Shared;

/// <summary>The hero that a player brings into a battle, with all equipment.</summary>
public readonly record struct HeroDto(UnitConfig Config, int Level, EquipmentDto[] Equipments, List<EquipmentSlotDto> EquipmentSlotLevels);
