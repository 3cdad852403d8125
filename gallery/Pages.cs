/*
 * Decides which pages the gallery has and in what order: the program puts those of All before
 * those of OfGame, and the arrow keys follow that list. OfGame mixes pages written by hand with
 * generated ones. Reflection finds each concrete subclass of UIScreen in its assembly and sorts
 * them by class name in ordinal order, so a new screen appears without an entry here; each value
 * of ProfileFault likewise gets a page.
 */
using Engine;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens;
using Vortane.Core.UI.Screens.Gacha;
using Vortane.Core.UI.Screens.HeroesMenu;
using Vortane.Core.UI.Screens.Shop;

namespace Gallery;

/// <summary>
/// The program opens the first page whose title matches an argument, ignoring case. A title used
/// twice therefore leads only to the earlier page, and one equal to a language or quality argument
/// would be opened by that.
/// </summary>
public static class Pages
{
    /// <summary>
    /// Makes new page objects at each call. Where an asset name or prefix occurs twice, as with
    /// "effects/", the entries differ in title and in the further arguments.
    /// </summary>
    public static List<IPage> All() => [
        new TypePage(), new ColorsPage(), new WidgetsPage(), new IconsPage(),
        new LineUpPage("Heroes", LineUpPage.Heroes, 1.4f, 4.4f), new LineUpPage("Robots", LineUpPage.Robots, 1.75f, 11),
        new LineUpPage("Bosses", LineUpPage.Bosses, 4.2f, 12),
        new WavesPage(),
        new PlacePage("Yard", "yard"), new PlacePage("Customs house", "customs"), new PlacePage("Customs house by night", "customs-night"),
        new PlacePage("Office", "office"), new PlacePage("Office by night", "office-night"), new PlacePage("Overtime", "overtime"),
        new PlacePage("Pier", "pier", 11, 40), new PlacePage("Pier by night", "pier-night", 11, 40), new PlacePage("Late ferry", "late-pier", 11, 40), new PlacePage("Late ferry by night", "late-pier-night", 11, 40),
        new PlacePage("Maze", "maze"), new PlacePage("Maze by night", "maze-night"), new PlacePage("Crane row", "crane-row"), new PlacePage("Crane row by night", "crane-row-night"),
        new PlacePage("Breakwater", "breakwater", 25, 28, 7), new PlacePage("Breakwater by night", "breakwater-night", 25, 28, 7), new PlacePage("Low tide", "low-tide", 25, 28, 7), new PlacePage("Low tide by night", "low-tide-night", 25, 28, 7),
        new BattlePage(), new ShelfPage("Effects", "effects/"), new ShelfPage("More effects", "effects/", 1), new ShelfPage("Things", "things/"),
        new GroundPage(), new BattleCardsPage(), new ActivitiesPage(), new CapturePage(), new SoundsPage("Sounds", "battle", "interface", "music"), new SoundsPage("Voices", "abilities", "robots", "voices"), new CrowdPage(),
    ];

    /// <summary>The parts of the interface and all screens, as a new player sees them. The game itself runs behind them.</summary>
    public static IEnumerable<IPage> OfGame() =>
    [
        new FormPage(), new CardsPage(), new InventoryPage(), new CampaignPage(), new OldPlayerPage(), new VictoryPage(), new RewardsPage(), new NewHeroPage(), new HintsPage(), new LessonsPage(),
        new DownPage(isHelped: false), new DownPage(isHelped: true), new RevivePage(isShort: false), new RevivePage(isShort: true),
        new ResultPage("Won", players: 4, isWon: true, hasLoot: true), new ResultPage("Lost", players: 1, isWon: false, hasLoot: false), new ResultPage("Lost with loot", players: 2, isWon: false, hasLoot: true),
        .. typeof(UIScreen).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(UIScreen)) && !type.IsAbstract)
            .OrderBy(type => type.Name, StringComparer.Ordinal).Select(type => new ScreenPage(type)),
        new RichPage(typeof(UIHeroesMenuScreen)), new RichPage(typeof(UIEquipmentMergeScreen)), new RichPage(typeof(UIShopScreen)), new RichPage(typeof(UIGachaScreen)),
        .. Windows.All(), .. Enum.GetValues<ProfileFault>().Select(fault => new ProgressPage(fault)),
    ];
}
