/*
 * Pairs an equipment type with a level, compared by value.
 */
namespace Vortane.Core.Network.Shared;

public readonly record struct EquipmentSlotDto(EquipmentType Type, int Level);
