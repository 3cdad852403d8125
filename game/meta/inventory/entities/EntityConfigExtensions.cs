/*
 * Shortcuts that each ask an entity's views for one fixed type. When the view is missing, the
 * provider logs an error and returns its stub, so the result is null only without a stub.
 */
namespace Vortane.Meta.Features.Common.Config;

public static class EntityConfigExtensions
{
    public static Sprite? GetSmallIcon(this IEntityConfig entity) => entity.Views.Get<Sprite>(EntityViewType.Sprite_Small);

    public static Sprite? GetMediumIcon(this IEntityConfig entity) => entity.Views.Get<Sprite>(EntityViewType.Sprite_Medium);

    public static Sprite? GetLargeIcon(this IEntityConfig entity) => entity.Views.Get<Sprite>(EntityViewType.Sprite_Large);

    /// <summary>Its model on the ground in a battle.</summary>
    public static SceneObject? GetLootTemplate(this IEntityConfig entity) => entity.Views.Get<SceneObject>(EntityViewType.Template_Loot);
}
