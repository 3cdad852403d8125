/*
 * Keys an entity's views: 1 to 3 hold sprites, 11 a template.
 */
namespace Vortane.Meta.Features.Inventory.Common.Model;

public enum EntityViewType : byte
{
    None = 0,
    Sprite_Small = 1,
    Sprite_Medium = 2,
    Sprite_Large = 3,
    Template_Loot = 11,
}
