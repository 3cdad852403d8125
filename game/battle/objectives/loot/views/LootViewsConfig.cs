/*
 * Supplies LootViewFactory with its model and glow lookups and its height offsets.
 */
namespace Vortane.Core;

/// <summary>How loot looks.</summary>
public sealed class LootViewsConfig : Asset
{
    [field: Authored] public EquipmentTypeLootViewMap EquipmentTypeViewMap { get; private set; } = null!;

    [field: Authored] public EntityRaritySceneObjectMap RarityGlowVfxMap { get; private set; } = null!;

    /// <summary>Metres above the ground.</summary>
    [field: Authored] public float ViewHeightOffset { get; private set; }

    /// <summary>
    /// Applies to weapons with their own model; currency and other equipment use ViewHeightOffset.
    /// </summary>
    [field: Authored] public float WeaponViewHeightOffset { get; private set; }
}
