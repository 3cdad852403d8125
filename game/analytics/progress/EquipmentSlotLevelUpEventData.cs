/*
 * Describes an upgraded equipment slot; equipmentId holds whatever text the caller passes, which
 * is the slot type's name.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed record EquipmentSlotLevelUpEventData(string equipmentId, int level, int arenaId, int waveNumber) : IAnalyticsEventData
{
    public string Key => "EquipmentSlotLevelUp";

    public Dictionary<string, object?> Parameters { get; } = new() { ["equipmentId"] = equipmentId, ["level"] = level, ["arenaId"] = arenaId, ["waveNumber"] = waveNumber };
}
