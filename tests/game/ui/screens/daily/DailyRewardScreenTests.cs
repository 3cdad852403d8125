/*
 * Follows two daily rewards, one that is ready and one that is still waiting, through taps on
 * their cards. The cards are looked up once by their ids, and the local helpers PictureOf and Tap
 * work on that dictionary. The coin balance, the number of heroes and the remaining time show what
 * each tap did.
 */
namespace Vortane.Tests;

public sealed class DailyRewardScreenTests
{
    [Fact]
    public void WhatIsReadyIsTakenOnceAndTheRestSaysWhen()
    {
        using var game = TestGame.InMenu();
        game.Press("Daily");
        game.RunUntilScreen<UIDailyRewardScreen>();
        game.RunTicks(3);
        var cards = game.World.Scenes.All<UIDailyRewardCard>().ToDictionary(card => card.Data.Config.Id);
        Assert.Equal(("Icon", "Hero"), (PictureOf("coins"), PictureOf("imke")));
        var currencies = game.World.Container.Resolve<CurrencyService>();
        // Two presses, before the window with the reward opens.
        Tap("coins");
        Tap("coins");
        game.RunTicks(1);
        // A new profile starts with 250 coins. The reward is added once although the card was
        // tapped twice.
        Assert.Equal(250 + cards["coins"].Data.Config.Reward.Count, currencies.Get("SOFT_CURRENCY").Count);
        Assert.Equal(DailyRewardStatus.Collected, cards["coins"].Data.Status);

        // The reward window has to go first, or it would catch the tap meant for the next card.
        game.Run(() => ((UIDailyRewardScreen)game.Screen!).GetBelow<UIRewardsDisplayModal>()!.Hide());
        Tap("imke");
        game.RunTicks(2);
        Assert.Contains(game.World.Scenes.All<Text>(), text => text.Content.StartsWith("Not yet."));
        // The tap gave no hero: the player still has only the one from the start.
        Assert.Single(game.World.Container.Resolve<HeroService>().GetAll());

        // The countdown also continues after a visit to the shop.
        game.World.Pointers.Tap((UiRect)game.World.Scenes.All<UIOpenShopByClick>()[0].Transform);
        game.RunUntilScreen<UIShopScreen>();
        game.Press("Back");
        game.RunUntilScreen<UIDailyRewardScreen>();
        game.RunTicks(2);
        // Read from the cards found before the visit, so those same cards must still be in use for
        // the countdown to move.
        var left = cards["imke"].Data.Time;
        game.RunTicks(150);
        Assert.True(cards["imke"].Data.Time < left);

        // Single also checks that exactly one of the two pictures is active, never both and never
        // neither.
        string PictureOf(string id) => cards[id].GetBelow<UIGenericCard>()!.SceneObject.Children.Single(part => part is { Active: true, Name: "Icon" or "Hero" }).Name;

        void Tap(string id) => game.World.Pointers.Tap((UiRect)cards[id].Transform);
    }
}
