/*
 * Starts the whole game through TestGame and checks what a new player owns and what survives a
 * restart or a failing service call. The first test opens two games in turn on one in-memory
 * profile, so the second can only know what the first has written there. The second test lets one
 * named service call fail once and then steers the game by its screens, as a player would, until a
 * battle runs. Both judge the outcome through Count, which asks the inventory; the first also
 * reads the texts on the main screen through Shown.
 */
namespace Vortane.Tests;

/// <summary>A player's first start with the whole game, and those that follow.</summary>
public sealed class FirstStartTests
{
    [Fact]
    public void NewPlayerGetsHisThingsOnceAndFindsThemAgain()
    {
        var profile = ProfileFile.InMemory();
        string? playerId;
        // The block ends the first game before the next one opens the same profile. No save is
        // asked for, so the second half also shows that the game writes its changes by itself.
        using (var game = TestGame.InMenu(profile: profile))
        {
            playerId = game.World.Container.Resolve<IPlayerIdStorage>().PlayerId;
            Assert.Equal(("Fenna", "Player", "60/60"), Shown(game));
            Assert.Equal((1, 1, 6), Count(game));
            game.Run(() =>
            {
                game.World.Container.Resolve<CurrencyService>().Deduct("ENERGY", 20);
                game.World.Container.Resolve<PlayerService>().SetNicknameAsync("Teacup").Forget();
                game.World.Container.Resolve<EquipmentService>().Add("hard-hat");
            });
        }

        using (var game = TestGame.InMenu(profile: profile))
        {
            Assert.Equal(playerId, game.World.Container.Resolve<IPlayerIdStorage>().PlayerId);
            // Energy was 60 and 20 were deducted, hence 40/60.
            Assert.Equal(("Fenna", "Teacup", "40/60"), Shown(game));
            Assert.Equal((1, 2, 6), Count(game));
            // The coins a new player gets are still 250 here; a second grant at the restart would
            // show as more.
            Assert.Equal(250, game.World.Container.Resolve<CurrencyService>().Get("SOFT_CURRENCY").Count);
        }
    }

    /// <summary>Each call fails the first time.</summary>
    [Theory]
    [InlineData("LocalCore.Start")]
    [InlineData("LocalAccounts.HasSession")]
    [InlineData("LocalAccounts.SignIn")]
    [InlineData("LocalAccounts.GetName")]
    [InlineData("LocalData.Load")]
    [InlineData("LocalData.Save")]
    [InlineData("LocalInventory.GetBalances")]
    [InlineData("LocalInventory.GetItems")]
    [InlineData("LocalInventory.AddItem")]
    public void FailingServiceCostsATryAndNothingElse(string call)
    {
        using var game = new TestGame();
        var hasFailed = false;
        game.World.Container.Resolve<ServiceLine>().FailureOf = asked =>
        {
            // Only the first call of the given name fails. The flag then lets its repetition
            // through, along with the calls of other names.
            if (hasFailed || asked != call)
                return null;
            hasFailed = true;
            return new ServiceException(ServiceException.Unavailable, "The service is away.");
        };
        game.ExpectError("The service is away.");
        game.ExpectError("An exception occured while syncing data");
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        // Screens are answered as they come, since the failing call decides which of them appear
        // and how often. Each turn runs one tick, and after 1000 turns the test fails with the
        // name of the screen it is stuck on.
        for (var i = 0; game.Screen is not UIMainScreen { IsWorking: true }; i++)
        {
            Assert.True(i < 1000, $"The player stands before {game.Screen}.");
            if (game.Screen is UILoadingScreen && game.World.Scenes.All<UIConfirmationWindow>().Count > 0)
                game.Press("Confirm");
            else if (game.Screen is Vortane.Core.UI.Screens.Auth.UIAuthScreen { IsWorking: true })
                game.Press("Guest");
            game.RunTicks(1);
        }

        // Without this a misspelt or unused call name would pass, as nothing would have failed.
        Assert.True(hasFailed);
        Assert.Equal((1, 1, 6), Count(game));
        game.Press("Play");
        game.RunUntil(() => game.IsPlaying);
    }

    private static (string Hero, string Name, string Energy) Shown(TestGame game)
    {
        game.RunTicks(1);
        return (Text<UIMainScreenHeroController>("Name"), Text<UIPlayerAvatar>("Name"), Text<UIEnergyWidget>("Count"));

        // First takes the first text whose scene object has the name, so a second one of that name
        // below the same widget would go unnoticed.
        string Text<T>(string name) where T : SceneComponent =>
            ((SceneComponent)game.Screen!).GetBelow<T>()!.GetAllBelow<Text>().First(text => text.SceneObject.Name == name).Content;
    }

    private static (int Heroes, int Items, int Slots) Count(TestGame game)
    {
        var inventory = game.World.Container.Resolve<InventoryFacade>();
        return (inventory.GetAllAvailableHeroes().Count(), game.World.Container.Resolve<EquipmentService>().GetAll().Count(), inventory.GetAllSlots().Count());
    }
}
