/*
 * Sprites by equipment type; types that content leaves out hold null.
 */
namespace Vortane.Core.UI;

public sealed class EquipmentTypeSpriteMap : EnumMap<EquipmentType, Sprite?>;
