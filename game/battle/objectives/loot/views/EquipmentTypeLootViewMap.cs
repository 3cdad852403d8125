namespace Vortane.Core;

/// <summary>What equipment looks like on the ground. Weapons show themselves.</summary>
public sealed class EquipmentTypeLootViewMap : LootTemplateMap<EquipmentType>;
