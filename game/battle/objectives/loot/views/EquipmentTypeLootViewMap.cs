namespace Vortane.Core;

/// <summary>The look of equipment on the ground. Weapons use their own model.</summary>
public sealed class EquipmentTypeLootViewMap : LootTemplateMap<EquipmentType>;
