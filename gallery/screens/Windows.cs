/*
 * Lists gallery pages, each made from a screen type, a title and a row of steps that lead to a
 * window. A step is a function that gets the screen and returns the component it picks, or null.
 * Button, Tab and MergeCard build steps that look something up, while Doing builds one that opens
 * the window itself. The lists hold only these functions, so no screen is searched while All runs.
 * Steps are written in the order in which they depend on each other, such as "Player" before
 * "Edit".
 */
using Engine;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens;
using Vortane.Core.UI.Screens.Gacha;
using Vortane.Core.UI.Screens.HeroesMenu;
using Vortane.Core.UI.Screens.HeroesMenu.Item;
using Vortane.Core.UI.Screens.HeroesMenu.Toggle;
using Vortane.Core.UI.Screens.Main;
using Vortane.Core.UI.Screens.Shop;
using Vortane.Meta.Features.Inventory.Common.Model;

namespace Gallery;

/// <summary>The windows inside the menu's screens.</summary>
internal static class Windows
{
    /// <summary>
    /// The pages come out grouped by area, in the order written here; a new group appears only once
    /// it is spread into this list.
    /// </summary>
    public static IEnumerable<IPage> All() => [.. OfMenu(), .. OfHeroes(), .. OfWorkshop(), .. OfShop()];

    /// <summary>
    /// Button steps take any UIScreen, yet fit pages of a narrower screen type because Func is
    /// contravariant in its argument. Windows without a button use Doing, and the dialogs there get
    /// empty callbacks because nothing has to follow.
    /// </summary>
    private static IEnumerable<IPage> OfMenu() =>
    [
        new WindowPage<UIMainScreen>("Briefing", Button("Briefing")),
        new WindowPage<UIMainScreen>("Settings", Button("Settings")),
        new WindowPage<UIMainScreen>("Languages", Button("Settings"), Button("Choose")),
        new WindowPage<UIMainScreen>("Profile", Button("Player")),
        new WindowPage<UIMainScreen>("Nickname", Button("Player"), Button("Edit")),
        new WindowPage<UIMainScreen>("Banner", Button("Welcome")),
        new WindowPage<UIMainScreen>("Energy", Doing<UIMainScreen>(screen => screen.GetAllBelow<UIEnergyOfferModal>(inactive: true)[0].ModalWindow.Show())),
        new WindowPage<UILoadingScreen>("Damaged game", Doing<UILoadingScreen>(screen => screen.ShowContentErrorDialog(() => { }))),
        new WindowPage<UILoadingScreen>("Cut download", Doing<UILoadingScreen>(screen => screen.ShowAssetsDownloadingErrorDialog(() => { }))),
        new WindowPage<UIMainScreen>("Cut off", Doing<UIMainScreen>(screen => screen.ShowReconnectDialog(() => { }))),
    ];

    /// <summary>
    /// Find and FindLast give null when nothing matches, whereas First throws, so the item pages
    /// need a fitting card in the container. "Free item" and "Two items" split on RangeWeapon: one
    /// takes a card of another type, the other a card of the type that "Worn item" looks up in the
    /// slots.
    /// </summary>
    private static IEnumerable<IPage> OfHeroes() =>
    [
        new WindowPage<UIHeroesMenuScreen>("Abilities", screen => screen.GetAllBelow<UIHeroesMenuTab>().Find(tab => tab.Id == HeroesMenuToggleType.Abilities)),
        new WindowPage<UIHeroesMenuScreen>("Ranks", screen => screen.GetAllBelow<UIHeroesMenuTab>().Find(tab => tab.Id == HeroesMenuToggleType.Ranks)),
        new WindowPage<UIHeroesMenuScreen>("Worn item", screen => screen.EquipmentSlots.Get(EquipmentType.RangeWeapon)),
        new WindowPage<UIHeroesMenuScreen>("Free item", screen => screen.CurrentClassEquipmentContainer.First(card => card.Data.Type != EquipmentType.RangeWeapon)),
        new WindowPage<UIHeroesMenuScreen>("Two items", Button("Sort"), screen => screen.CurrentClassEquipmentContainer.First(card => card.Data.Type == EquipmentType.RangeWeapon)),
        new WindowPage<UIHeroesMenuScreen>("Rank-up", Button("Upgrade"), Button("Upgrade"), Button("Upgrade"), Button("RankUp")),
        new WindowPage<UIHeroesMenuScreen>("Fragments", screen => screen.GetAllBelow<UIEquipmentTokenCard>().FindLast(card => card.Data.Id.EndsWith("-fragments", StringComparison.Ordinal))),
        new WindowPage<UIHeroesMenuScreen>("Stronger", screen => screen.GetAllBelow<UIHeroItemCard>().Find(card => card.Data is { IsAvailable: true, IsSelected: false }), Button("Choose")),
    ];

    /// <summary>
    /// Merging takes cards 0, 1 and 2 before "Merge"; stopping after two cards gives the "To merge"
    /// page.
    /// </summary>
    private static IEnumerable<IPage> OfWorkshop() =>
    [
        new WindowPage<UIEquipmentMergeScreen>("To merge", MergeCard(0), MergeCard(1)),
        new WindowPage<UIEquipmentMergeScreen>("Merged", MergeCard(0), MergeCard(1), MergeCard(2), Button("Merge")),
        new WindowPage<UIGachaScreen>("Chances", Button("Details")),
        new WindowPage<UIGachaScreen>("Drawing", Button("Roll")),
    ];

    /// <summary>
    /// One page is made for each ShopPageId, so a new value gets its page by itself, titled for
    /// example "Shop Cases". The later case pages start with the Cases tab because their buttons
    /// are looked up after it.
    /// </summary>
    private static IEnumerable<IPage> OfShop() =>
    [
        .. Enum.GetValues<ShopPageId>().Select(id => new WindowPage<UIShopScreen>($"Shop {id}", Tab(id))),
        new WindowPage<UIShopScreen>("To buy", screen => screen.GetBelow<UIDailyOfferCard>()),
        new WindowPage<UIShopScreen>("In a case", Tab(ShopPageId.Cases), Button("Info")),
        new WindowPage<UIShopScreen>("A case", Tab(ShopPageId.Cases), screen => screen.GetAllBelow<UICaseDrawButton>()[0]),
        new WindowPage<UIShopScreen>("Ten cases", Tab(ShopPageId.Cases), screen => screen.GetAllBelow<UICaseDrawButton>()[1], Button("Skip")),
    ];

    /// <summary>Finds the topmost button with this name that can be pressed.</summary>
    private static Func<UIScreen, SceneComponent?> Button(string name) =>
        screen => screen.GetAllBelow<Button>().FindLast(button => button.SceneObject.Name == name && screen.World.Pointers.Reaches((UiRect)button.Transform));

    /// <summary>
    /// The tab is found through its group's toggle, not by an object name, so renaming the object
    /// doesn't break this step.
    /// </summary>
    private static Func<UIShopScreen, SceneComponent?> Tab(ShopPageId id) => screen => screen.GetGroup(id).Toggle;

    /// <summary>
    /// The index counts from zero in the order of GetAllBelow, and a screen with too few cards
    /// makes this throw.
    /// </summary>
    private static Func<UIEquipmentMergeScreen, SceneComponent?> MergeCard(int index) => screen => screen.GetAllBelow<UIEquipmentItemMergeCard>()[index];

    /// <summary>For windows that the game opens without a button.</summary>
    private static Func<T, SceneComponent?> Doing<T>(Action<T> action) => screen =>
    {
        action(screen);
        // The action has already done the work, so there is no component to hand back.
        return null;
    };
}
