/*
 * Walks through the shop and the gacha: tabs and shelf, cases opened with keys or for free,
 * chances, missing money and the daily countdown. Open redirects to a page and waits until the
 * shelf has arrived, Tap presses something after the delay that paid buttons need, and Lit tells
 * which tab is on. The results are read from the currency and equipment services and from texts on
 * the cards. The game takes its time from a field of the class, so a test can move the clock.
 */
namespace Vortane.Tests;

public sealed class ShopScreenTests : IDisposable
{
    private readonly TestGame _game;
    /// <summary>
    /// Ten minutes before midnight, so that a short step of the clock reaches the next day.
    /// </summary>
    private DateTime _now = new(2030, 5, 1, 23, 50, 0, DateTimeKind.Utc);

    /// <summary>
    /// The lambda reads the field at each call, so a later change of it reaches the running game.
    /// It needs the instance, which a field initializer can't use, so the game is created in the
    /// constructor.
    /// </summary>
    public ShopScreenTests() => _game = TestGame.InMenu(settings: new WorldSettings { UtcNow = () => _now });

    private UIShopScreen Shop => (UIShopScreen)_game.Screen!;

    private CurrencyService Currencies => _game.World.Container.Resolve<CurrencyService>();

    public void Dispose() => _game.Dispose();

    /// <summary>A mouse wheel or a trackpad moves the shelf without any speed, but the tabs must follow all the same.</summary>
    [Fact]
    public void TabsLeadToPagesAndFollowTheShelf()
    {
        Open(ShopPageId.Gold);
        Assert.Equal(ShopPageId.Gold, Lit());
        Tap(Shop.GetGroup(ShopPageId.Cases).Toggle);
        _game.RunTicks(5);
        Assert.Equal(ShopPageId.Cases, Lit());
        // One turn of the wheel that is far longer than the shelf, so it must end at the daily
        // offers.
        _game.World.Pointers.Scroll(new Vector2(640, 450), new Vector2(1, -100_000));
        _game.RunTicks(2);
        Assert.Equal(ShopPageId.DailyOffers, Lit());
    }

    /// <summary>
    /// Each press goes one step further: the lid, the single draws, all of them, and back. The case on the shelf has
    /// counted every draw.
    /// </summary>
    [Fact]
    public void TenKeysOpenACaseTenTimes()
    {
        // The first draw takes one key and leaves 10. Nine more take it down to 1, which shows
        // that the presses stop at ten draws.
        _game.Run(() => Currencies.Add("elite-key", 11));
        Open(ShopPageId.Cases);
        var page = (UICasesPage)Shop.GetGroup(ShopPageId.Cases).Page;
        var card = page.GetCard("elite-case");
        var promise = TextOf(card, "Sure");
        Tap(card.DrawButton);
        var modal = page.CaseOpenModal;
        Assert.Equal(10, Currencies.Get("elite-key").Count);
        var items = _game.World.Container.Resolve<EquipmentService>();
        // Counted after the first draw, whose item is already there, so only nine more are
        // expected at the end.
        var before = items.GetAll().Count();
        // The limit of 60 presses keeps a window that never closes from hanging the test. The
        // check after the loop then fails instead.
        for (var presses = 0; presses < 60 && modal.SceneObject.Active; presses++)
        {
            _game.Run(() => ((IClick)modal).Click(null));
            _game.RunTicks(3);
        }

        Assert.False(modal.SceneObject.Active);
        Assert.Equal((1, before + 9), (Currencies.Get("elite-key").Count, items.GetAll().Count()));
        // Ten draws go once round the count to the sure item, so the card promises the same as
        // before.
        Assert.Equal(promise, TextOf(card, "Sure"));
    }

    [Fact]
    public void AllDrawsCanBeHadAtOnceBeforeTheLidIsOpen()
    {
        _game.Run(() => Currencies.Add("silver-key", 10));
        // Uses up the free draw, because the button would otherwise give that one and leave the
        // ten keys alone.
        _game.Run(() => _game.World.Container.Resolve<CaseOffersService>().Purchase("silver-case"));
        Open(ShopPageId.Cases);
        var page = (UICasesPage)Shop.GetGroup(ShopPageId.Cases).Page;
        Tap(page.GetCard("silver-case").DrawButton);
        _game.Press("Skip");
        Assert.Equal(0, Currencies.Get("silver-key").Count);
        _game.RunTicks(300);
        Assert.Equal(10, page.CaseOpenModal.SceneObject.Find("Cards")!.GetAllBelow<UIGenericCard>().Count);
        // No keys are left, so another draw is offered for gems.
        Assert.Empty(page.CaseOpenModal.GetAllBelow<UICaseKeyPriceWidget>());
        // All ten cards are already on show, so a single press has to close the window.
        _game.Run(() => ((IClick)page.CaseOpenModal).Click(null));
        Assert.False(page.CaseOpenModal.SceneObject.Active);
    }

    /// <summary>The player may have keys for ten more.</summary>
    [Fact]
    public void AFreeDrawPromisesOne()
    {
        _game.Run(() => Currencies.Add("silver-key", 10));
        Open(ShopPageId.Cases);
        var draw = ((UICasesPage)Shop.GetGroup(ShopPageId.Cases).Page).GetCard("silver-case").DrawButton;
        Assert.Contains("1", Words());
        // The check for "1" would also pass with "10" on the button, so this one is needed to tell
        // them apart.
        Assert.DoesNotContain("10", Words());
        Tap(draw);
        // The free draw has taken no key, and the same button now offers the ten that the keys pay
        // for.
        Assert.Equal(10, Currencies.Get("silver-key").Count);
        Assert.Contains("10", Words());

        string Words() => string.Join(" ", draw.GetAllBelow<LocalText>(inactive: true).Select(text => text.Get<Text>()!.Content));
    }

    /// <summary>Items that can't be drawn aren't listed.</summary>
    [Theory]
    [InlineData("silver-case", "6.00%")]
    [InlineData("elite-case", "8.00%")]
    public void ListsWhatACaseGives(string id, string best)
    {
        Open(ShopPageId.Cases);
        Tap(((UICasesPage)Shop.GetGroup(ShopPageId.Cases).Page).GetCard(id).SceneObject.Find("Info")!.Get<Button>()!);
        Assert.Equal(best, Shop.GetBelow<UICaseExcludeChanceCard>()!.SceneObject.Find("Chance")!.Get<Text>()!.Content);
    }

    /// <summary>A player without enough gems for a case is led to where they are sold, and pays nothing.</summary>
    [Fact]
    public void WhoeverLacksSomethingIsLedToIt()
    {
        Open(ShopPageId.Cases);
        // There are no elite keys, and the 50 gems of a new player are too few to replace one.
        Tap(((UICasesPage)Shop.GetGroup(ShopPageId.Cases).Page).GetCard("elite-case").DrawButton);
        _game.RunTicks(3);
        Assert.Equal((ShopPageId.Gold, 50), (Lit(), Currencies.Get("HARD_CURRENCY").Count));
    }

    [Fact]
    public void DrawFromTheGachaEndsAtItsPrize()
    {
        // Gives the price of exactly one roll. The first press leaves 0, and the second can't be
        // paid, so it has to lead to the daily sets in the shop.
        _game.Run(() => Currencies.Add("GACHA_CURRENCY", GameContent.All.LoadNow<GachaConfig>("configs/gacha/lost-property").Price.Count));
        _game.Press("Gacha");
        _game.RunUntilScreen<UIGachaScreen>();
        _game.RunTicks(20);
        _game.Press("Roll");
        Assert.Equal(0, Currencies.Get("GACHA_CURRENCY").Count);
        _game.RunUntil(() => _game.World.Scenes.All<UIGachaRewardScreen>().Count == 1);
        _game.RunTicks(60);
        _game.Press("Take");
        Assert.Empty(_game.World.Scenes.All<UIGachaRewardScreen>());
        _game.Press("Roll");
        _game.RunUntilScreen<UIShopScreen>();
        _game.RunTicks(5);
        Assert.Equal(ShopPageId.DailySets, Lit());
    }

    [Fact]
    public void AtMidnightTheGemsCountDownToTheNextDay()
    {
        Open(ShopPageId.Gold);
        var time = Shop.GetGroup(ShopPageId.Gold).Page.GetBelow<UIUpdateTimer>()!.Get<Text>()!;
        Assert.StartsWith("0 h 10 min", time.Content);
        // The clock now stands five minutes after midnight, and the same label must have started a
        // new countdown.
        _now = _now.AddMinutes(15);
        _game.RunTicks(2);
        Assert.Equal("1 d 0 h 0 min", time.Content);
    }

    private void Open(ShopPageId page)
    {
        _game.Run(() => _game.World.Container.Resolve<IUIService>().RedirectToShop(page));
        _game.RunUntilScreen<UIShopScreen>();
        _game.RunTicks(20);
    }

    /// <summary>
    /// Throws unless exactly one tab is lit, so each use also checks that no two are lit together.
    /// </summary>
    private ShopPageId Lit() => Enum.GetValues<ShopPageId>().Single(id => Shop.GetGroup(id).Toggle.IsActive);

    private static string TextOf(SceneComponent card, string name) => card.SceneObject.Find(name)!.Get<Text>()!.Content;

    private void Tap(SceneComponent target)
    {
        // Buttons that cost something only work after there was time to read them.
        _game.RunTicks(90);
        _game.World.Pointers.Tap((UiRect)target.Transform);
        _game.RunTicks(1);
    }
}
