/*
 * Checks the profile window of the main menu: avatars that come with heroes, and the nickname with
 * its price, its keyboard handling and its refusal. The tests press the buttons a player would
 * press and compare the outcome with the player and currency services. Rename walks the whole way
 * to a new name, and Now reads the name and the gems together, so that a check of one always
 * covers the other.
 */
namespace Vortane.Tests;

public sealed class ProfileWindowTests : IDisposable
{
    private readonly TestGame _game = TestGame.InMenu();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AnAvatarComesWithItsHeroAndIsNewUntilItIsLookedAt()
    {
        _game.Press("Player");
        _game.RunTicks(2);
        _game.World.Pointers.Tap((UiRect)Card("boje").Transform);
        _game.RunTicks(1);
        // The hero isn't owned yet, so a tap on the card must not select its avatar.
        Assert.Null(Get<PlayerService>().GetSelectedAvatar());

        _game.Run(() => Get<HeroService>().Add("boje"));
        _game.Press("Back");
        _game.RunTicks(90);
        Assert.True(MenuBadge.Active);
        _game.Press("Player");
        _game.RunTicks(2);
        // The badge in the menu alone doesn't clear the mark. It goes after the card was tapped
        // and its avatar selected.
        Assert.True(Card("boje").Data.IsNew);
        _game.World.Pointers.Tap((UiRect)Card("boje").Transform);
        _game.RunTicks(1);
        _game.Press("Select");
        Assert.Equal("boje", Get<PlayerService>().GetSelectedAvatar()?.Id);
        _game.RunTicks(90);
        Assert.False(MenuBadge.Active);
    }

    [Fact]
    public void TheFirstNameIsFreeAndTheNextCostsGems()
    {
        var price = GameContent.All.LoadNow<PlayerConfig>("configs/profile/player").NicknameConfig.EditPrice.Count;
        _game.Run(() =>
        {
            // Takes the 50 gems of a new player and gives exactly one price, so the balance tells
            // what was paid: the whole price after the free name and after the refused one, and 0
            // after the second accepted name.
            Get<CurrencyService>().Deduct("HARD_CURRENCY", 50);
            Get<CurrencyService>().Add("HARD_CURRENCY", price);
        });
        Rename("Teacup");
        Assert.Equal(("Teacup", price), Now);
        Rename("X");
        Assert.Equal(("Teacup", price), Now);
        Rename("Biscuit");
        Assert.Equal(("Biscuit", 0), Now);
        // Without enough gems, the player is led to the shop and keeps the old name.
        Rename("Anchor");
        Assert.Equal(("Biscuit", 0), Now);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void WhoOpensTheWindowWritesAndPressesEnterHasHisNewName(int clicks)
    {
        _game.Press("Player");
        _game.RunTicks(2);
        for (var i = 0; i < clicks; i++)
            _game.Press("Edit");
        _game.RunTicks(2);
        _game.Run(() =>
        {
            // Nothing taps the text field first, so the window must have given it the focus by
            // itself, even after a second press on Edit. The first name is free, which leaves all
            // 50 gems.
            _game.World.Input.Type("Biscuit");
            _game.World.Input.Write("<Keyboard>/enter", true);
        });
        _game.RunTicks(3);
        Assert.Equal(("Biscuit", 50), Now);
    }

    [Fact]
    public void EscapeClosesTheWindowWhoseNameIsBeingWritten()
    {
        _game.Press("Player");
        _game.RunTicks(2);
        _game.Press("Edit");
        _game.RunTicks(2);
        _game.Run(() => _game.World.Input.Write("<Keyboard>/escape", true));
        _game.RunTicks(3);
        Assert.DoesNotContain(_game.World.Scenes.All<UINicknameEditModalWindow>(), window => window.IsShown);
        Assert.True(_game.World.Scenes.Single<UIPlayerProfileModalWindow>().IsShown);
    }

    [Fact]
    public void WhoseNameIsRefusedIsTold()
    {
        // Lets only the call that sets the name fail, and the errors it logs are announced before
        // they occur.
        Get<ServiceLine>().FailureOf = call => call == "LocalAccounts.SetName" ? new ServiceException(ServiceException.Refused, "Taken.") : null;
        _game.ExpectError("rejected the nickname 'Teacup'");
        _game.ExpectError("Taken.");
        Rename("Teacup");
        Assert.Contains("keep your old one", _game.World.Scenes.Single<UIToastMessage>().GetBelow<Text>()!.Content);
    }

    private (string Name, long Gems) Now => (Get<PlayerService>().GetNickname().Nickname, Get<CurrencyService>().Get("HARD_CURRENCY").Count);

    private SceneObject MenuBadge => ((UIMainScreen)_game.Screen!).SceneObject.Find("Player/Badge")!;

    private UIAvatarCard Card(string id) => _game.World.Scenes.All<UIAvatarCard>().Single(card => card.Data.Config.Id == id);

    private void Rename(string name)
    {
        // Opens just what is missing. After a refused name the editor may still be there, and then
        // only the text is replaced and confirmed.
        var editor = _game.World.Scenes.All<UIPlayerProfileModalWindow>().FirstOrDefault();
        if (editor is null)
            _game.Press("Player");
        _game.RunTicks(2);
        if (_game.World.Scenes.All<UINicknameEditModalWindow>().Count == 0)
            _game.Press("Edit");
        _game.RunTicks(2);
        _game.Run(() => _game.World.Scenes.Single<UINicknameEditModalWindow>().GetBelow<TextField>()!.Text = name);
        _game.Press("Confirm");
        _game.RunTicks(3);
    }

    private T Get<T>() where T : class => _game.World.Container.Resolve<T>();
}
