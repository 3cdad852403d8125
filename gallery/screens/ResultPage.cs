/*
 * Copies the result panel onto the page and fills it with sample players and, if wanted, loot. The
 * copy is made through a child container with its own LootItemCollection, which must be bound
 * before the panel is copied.
 */
using Engine;
using Vortane.Core;
using Vortane.Core.UI.Battle;
using Vortane.Meta.Features.Inventory.Common.Model;
using Vortane.Meta.Features.Inventory.Currency;
using Vortane.Meta.Features.Inventory.Equipment;
using Vortane.Meta.Features.Inventory.Hero;

namespace Gallery;

/// <summary>The result of a battle.</summary>
public sealed class ResultPage(string title, int players, bool isWon, bool hasLoot) : GamePage
{
    /// <summary>
    /// One name for each player by position, the local player first. The constructor's number of
    /// players must not exceed the length of this array.
    /// </summary>
    private static readonly string[] Names = ["You", "Marlena von der Waterkant zu Pier", "Old Tom", "Ines"];

    public override string Title => title;

    protected override void Show(UiRect page)
    {
        var services = page.World.Container.CreateChild();
        services.Bind<LootItemCollection>().ToSelf().Single();
        var panel = services.Copy(page.World.Content.LoadNow<SceneObject>("battle/hud/result"), page).Get<UIWinPanelMediator>()!;
        var heroes = services.Resolve<HeroService>().Configs.Values.Where(hero => hero.Config is not null).ToArray();
        // Heroes repeat when there are fewer than players: with three heroes, the fourth player
        // gets the first again. At least one must have a config, as the remainder by zero throws.
        // Levels are 0, 4, 8 and 12.
        var cards = Enumerable.Range(0, players).Select(i => new WinPlayerCardData { Config = heroes[i % heroes.Length], UserName = Names[i], Level = 4 * i, IsLocalPlayer = i == 0 });
        panel.SmoothActivator.Activate();
        panel.SetScoresTable(new WinPanelData(cards, new TimeSpan(0, 4, 37), isWon ? 5 : 2, isWon, hasLoot ? [.. Loot(services)] : []), () => { });
    }

    /// <summary>
    /// Gives at most five currencies and then four pieces of equipment. It runs only when the
    /// caller spreads it into a list, so without loot nothing here is resolved.
    /// </summary>
    private static IEnumerable<LootItemData> Loot(Container services)
    {
        foreach (var currency in services.Resolve<CurrencyService>().Configs.Values.Take(5))
            yield return new LootItemData(currency.Id, currency.Kind, 145, currency.Rarity);
        foreach (var item in services.Resolve<EquipmentService>().Configs.Values.Take(4))
            yield return new LootItemData(item.Id, item.Kind, 1, EntityRarity.Uncommon);
    }
}
