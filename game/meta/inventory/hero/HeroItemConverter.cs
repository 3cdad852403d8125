namespace Vortane.Meta.Features.Inventory.Hero;

/// <summary>The stored data of a hero, besides its config.</summary>
public struct HeroItemEntityData
{
    public int Level;
}

public sealed class HeroItemConverter(HeroItemFactory factory) : IInventoryItemConverter<HeroItemModel>
{
    public InventoryItemEntity ConvertToEntity(HeroItemModel model) =>
        new(model.Id, model.Config.Id, new RawDataContainer(new HeroItemEntityData { Level = model.Level }));

    public HeroItemModel ConvertToModel(InventoryItemEntity entity)
    {
        var hero = factory.Create(entity.Id, entity.ConfigId, entity.DataContainer.GetAs<HeroItemEntityData>().Level);
        // Only a record that was edited by hand has an impossible level. No server admits a player with it.
        var level = Math.Clamp(hero.Level, 0, hero.MaxLevel);
        return level == hero.Level ? hero : factory.Create(hero.Id, hero.Config.Id, level);
    }
}
