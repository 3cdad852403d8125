namespace Vortane.Core;

/// <summary>Creates the view of a piece of loot: the item, and a glow that shows its rarity.</summary>
public sealed class LootViewFactory(CurrencyService currencyService, EquipmentService equipmentService, LootViewsConfig config, ITemplateFactory templateFactory)
{
    /// <returns>Null for items that are unknown here, or have no view.</returns>
    public async Task<SceneObject?> CreateAsync(LootItemData data) => data.Kind switch
    {
        EntityKind.Currency => CreateCurrency(data.Id),
        EntityKind.Equipment => await CreateEquipment(data.Id, data.Rarity),
        _ => null,
    };

    public SceneObject? CreateCurrency(string id)
    {
        if (!currencyService.Configs.TryGetValue(id, out var currency) || currency.GetLootTemplate() is not { } template)
            return null;
        var parent = CreateViewParent("CurrencyLoot");
        CreateViewFx(parent, currency.Rarity);
        CreateModel(template, parent, config.ViewHeightOffset);
        return parent;
    }

    public async Task<SceneObject?> CreateEquipment(string id, EntityRarity rarity)
    {
        if (!equipmentService.Configs.TryGetValue(id, out var equipment))
            return null;
        // Loaded before anything is created, because a new view is visible at the world's origin until the caller has
        // placed it.
        var weapon = equipment is IRangeWeapon { ViewTemplateRef: { IsSet: true } reference } ? await reference.Load(World.Current.Content) : null;
        var parent = CreateViewParent("EquipmentLoot");
        CreateViewFx(parent, rarity);
        if (weapon is not null)
            CreateModel(weapon.SceneObject, parent, config.WeaponViewHeightOffset);
        else if (equipment is not IRangeWeapon && config.EquipmentTypeViewMap.Get(equipment.Type) is { } template)
            CreateModel(template, parent, config.ViewHeightOffset);
        return parent;
    }

    public SceneObject CreateViewParent(string name) => new(World.Current, name);

    public void CreateViewFx(SceneObject parent, EntityRarity rarity)
    {
        if (config.RarityGlowVfxMap.Get(rarity) is { } glow)
            templateFactory.Instantiate(glow, parent.Transform);
    }

    private void CreateModel(SceneObject template, SceneObject parent, float height) =>
        templateFactory.Instantiate(template, parent.Transform).Transform.LocalPosition += Vector3.UnitY * height;
}
