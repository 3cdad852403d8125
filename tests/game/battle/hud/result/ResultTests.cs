/*
 * Checks that a loot card which grows beyond its normal size while it appears stays within the
 * left and lower edges of its scroll view. The battle is completed by hand with one item of loot,
 * and the win panel that follows supplies both rectangles.
 */
namespace Vortane.Tests;

public sealed class ResultTests
{
    /// <summary>While a card comes up, it is larger for a moment.</summary>
    [Fact]
    public void CardsOfLootAreNeverCutOff()
    {
        using var game = TestGame.InMenu();
        game.Host();
        game.RunUntil(() => game.IsPlaying);
        game.Run(() =>
        {
            ((BattleState)game.State!).BattleContainer.Resolve<LootItemCollection>().Add(new LootItemData("SOFT_CURRENCY", EntityKind.Currency, 5, EntityRarity.Common));
            game.World.Scenes.Single<SurvivalModeState>().SetCompleted(BattleModeResult.Win, TimeSpan.Zero);
        });
        game.RunUntil(() => game.World.Scenes.All<UIWinPanelMediator>().Count > 0);
        var panel = game.World.Scenes.Single<UIWinPanelMediator>();
        var list = (UiRect)panel.GetBelow<ScrollView>()!.Transform;
        var card = (UiRect)panel.GetBelow<UIGenericCard>()!.Transform;
        // The loop checks nothing unless the scale is already above 1, so the test waits for that
        // first.
        game.RunUntil(() => card.LocalScale.X > 1);
        for (; card.LocalScale.X > 1; game.RunTicks(1))
            Assert.True(card.Corners.LowerLeft.X >= list.Corners.LowerLeft.X && card.Corners.LowerLeft.Y >= list.Corners.LowerLeft.Y);
    }
}
