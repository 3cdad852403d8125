namespace Vortane.Services.Matchmaking;

/// <inheritdoc/>
public sealed record TicketOptions(
    IMissionConfig SelectedMission,
    UnitConfig Unit,
    int UnitLevel,
    EquipmentDto? RangeWeapon,
    IReadOnlyList<EquipmentDto> Equipments,
    IReadOnlyDictionary<EquipmentType, int> EquipmentSlotLevels) : ITicketOptions;
