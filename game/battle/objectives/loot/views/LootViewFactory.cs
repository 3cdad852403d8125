namespace Vortane.Core;

/// <summary>Makes the look of a piece of loot: the thing, and a glow that tells how rare it is.</summary>
public sealed class LootViewFactory(CurrencyService currencyService, EquipmentService equipmentService, LootViewsConfig config, ITemplateFactory templateFactory)
{
    /// <returns>None for what is unknown here, or has no look.</returns>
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
        // Before anything is made, for until somebody has placed it a view shines in the middle of the place.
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
