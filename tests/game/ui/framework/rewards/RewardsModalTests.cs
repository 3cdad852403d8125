/*
 * Shows three rewards in the modal on top of the menu and taps a card twice. The first tap only
 * ends the popping of the cards and the second asks to close. The modal merely reports that wish;
 * the cards go when the caller hides it.
 */
namespace Vortane.Tests;

public sealed class RewardsModalTests
{
    [Fact]
    public void CardsOfOneThingAreOneAndAClickFirstEndsTheirPopping()
    {
        using var game = TestGame.InMenu();
        var (modal, closed) = (default(UIRewardsDisplayModal)!, 0);
        game.Run(() =>
        {
            var factory = game.World.Container.Resolve<RewardCardDataFactory>();
            var currencies = game.World.Container.Resolve<CurrencyService>().Configs;
            var canvas = game.World.Container.Resolve<IUIService>().ActiveScreen!.SceneObject!.Transform;
            modal = game.World.Container.Copy(game.World.Content.LoadNow<SceneObject>("widgets/rewards"), canvas).Get<UIRewardsDisplayModal>()!;
            modal.CloseClicked += () => closed++;
            // Two of the three are the same currency: 100 + 50 become one card of 150 in the place
            // of the first.
            modal.Show([factory.Create(currencies["SOFT_CURRENCY"], 100), factory.Create(currencies["HARD_CURRENCY"], 5), factory.Create(currencies["SOFT_CURRENCY"], 50)]);
        });
        Assert.Equal(["150", "5"], game.World.Scenes.All<UIGenericCard>().Select(card => card.SceneObject.Find("Count")!.Get<Text>()!.Content));
        // Five ticks leave the cards still popping when the first tap comes.
        game.RunTicks(5);
        // On a card, which lets the press through.
        game.World.Pointers.Tap((UiRect)game.World.Scenes.All<UIGenericCard>()[0].Transform);
        game.RunTicks(60);
        Assert.Equal(0, closed);
        Assert.All(game.World.Scenes.All<UIGenericCard>(), card => Assert.Equal(1, card.Transform.LocalScale.X, 0.001f));
        game.World.Pointers.Tap((UiRect)game.World.Scenes.All<UIGenericCard>()[0].Transform);
        game.RunTicks(1);
        Assert.Equal(1, closed);
        // Hiding clears the cards at once, without another tick.
        game.Run(modal.Hide);
        Assert.Empty(game.World.Scenes.All<UIGenericCard>());
    }
}
