/*
 * Fills one grid in the body of a menu screen with three kinds of cards, each taken from its own
 * pool. Heroes and equipment are models made from all configs, whether the player owns them or
 * not; only the tokens come from the inventory itself.
 */
using Engine;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens.HeroesMenu.Item;
using Vortane.Infrastructure;
using Vortane.Meta.Features.Inventory;
using Vortane.Meta.Features.Inventory.Common.Model;
using Vortane.Meta.Features.Inventory.Currency;
using Vortane.Meta.Features.Inventory.Equipment;
using Vortane.Meta.Features.Inventory.Equipment.Model;
using Vortane.Meta.Features.Inventory.Hero;
using Vortane.Meta.Features.Inventory.Hero.Model;

namespace Gallery;

/// <summary>The possessions of a player, shown as on the game's screens.</summary>
public sealed class InventoryPage : GamePage
{
    public override string Title => "Inventory";

    protected override void Show(UiRect page)
    {
        var services = page.World.Container;
        var screen = services.Resolve<ITemplateFactory>().Instantiate(page.World.Content.LoadNow<SceneObject>("widgets/menu-screen"), page);
        var grid = screen.Find("Body")!.Add<FlexibleGridLayoutGroup>();
        (grid.CellSize, grid.Spacing) = (new(180, 240), new(24));
        var heroes = services.Resolve<HeroService>();
        var currencies = services.Resolve<CurrencyService>();
        // The index spreads the states over the heroes: the first flag is set from the fourth hero
        // on, the second only for the fourth, the third only for the second. A hero without a
        // price gets null; otherwise "with" makes a changed copy of the currency, with a count of
        // 14 for the third hero.
        foreach (var (hero, i) in heroes.Configs.Values.Select((config, i) => (new HeroItemModel(config.Id, config, 0), i)))
            Add(services.Resolve<UIHeroItemCardPool>().Get(), card => card.Data = HeroItemCardData.From(hero, i > 2, i == 3, i == 1, hero.Config.Price.Count > 0 ? currencies.Get(hero.Config.Price.CurrencyId) with { Count = 7 * i } : null));
        // The rarity runs through the values 1 to 5 and starts again: the fifth item gets 5, the
        // sixth gets 1. Value 0 is left out.
        foreach (var (config, i) in services.Resolve<EquipmentService>().Configs.Values.Select((config, i) => (config, i)))
            Add(services.Resolve<UIEquipmentItemCardPool>().Get(), card => card.Data = EquipmentItemCardData.From(new EquipmentItemModel(config.Id, config, (EntityRarity)(1 + i % 5))));
        // Fewer than three tokens simply give fewer cards.
        foreach (var token in services.Resolve<InventoryFacade>().GetEquipmentTokens().Take(3))
            Add(services.Resolve<UIEquipmentTokenCardPool>().Get(), card => card.Data = EquipmentTokenCardData.From(token));

        // Fills the card before it joins the grid, so it does not appear there with the content of
        // an earlier use.
        void Add<T>(T card, Action<T> fill) where T : SceneComponent
        {
            fill(card);
            card.SceneObject.SetParent(grid.SceneObject, keepWorld: false);
        }
    }
}
