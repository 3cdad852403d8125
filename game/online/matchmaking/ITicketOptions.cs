namespace Vortane.Services.Matchmaking;

/// <summary>What a player wants to play, and with what.</summary>
public interface ITicketOptions
{
    IMissionConfig SelectedMission { get; }
    UnitConfig Unit { get; }
    int UnitLevel { get; }
    IReadOnlyDictionary<EquipmentType, int> EquipmentSlotLevels { get; }
    EquipmentDto? RangeWeapon { get; }
    IReadOnlyList<EquipmentDto> Equipments { get; }
}
