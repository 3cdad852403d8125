/*
 * Plays a new player's first session with lessons switched on, once per language: policy screen,
 * first battle, result, menu, second battle. Newcomer does the playing until a given condition
 * holds, while the test checks which lessons are completed at each stop.
 */
namespace Vortane.Tests;

public sealed class FirstEveningTests
{
    [Theory]
    [InlineData("English")]
    [InlineData("Deutsch")]
    public void LessonsLeadFromTheFirstStartIntoTheSecondBattle(string language)
    {
        using var game = new TestGame(withLessons: true);
        game.World.Texts.Language = language;
        var (newcomer, lessons) = (new Newcomer(game), game.World.Container.Resolve<TutorialService>());
        game.RunUntilScreen<UIPolicyScreen>();
        game.Press("Accept");
        game.RunUntil(() => game.IsPlaying);
        Assert.Equal("rust-harbour", game.Mission.Id);

        newcomer.FightUntil(() => game.World.Scenes.All<UIWinPanelMediator>().Count > 0, "the result");
        // The list is compared in order, so lessons completed in another sequence fail too.
        // "first-battle" is missing here because it is checked once the menu is reached.
        Assert.Equal(["walk", "first-robot", "dodge", "abilities", "ultimate"], lessons.GetCompletedStages());
        newcomer.PlayUntil(() => game.Screen is UIMainScreen, "the menu");
        Assert.True(lessons.IsStageCompleted("first-battle"));

        newcomer.PlayUntil(() => game.IsPlaying, "the second battle");
        Assert.Equal(game.World.Container.Resolve<CampaignService>().GetProgress().Missions[1].Config.Id, game.Mission.Id);
        var inventory = game.World.Container.Resolve<InventoryFacade>();
        Assert.Equal((1, 1), (inventory.GetSelectedHero()!.Level, inventory.GetSlot(EquipmentType.RangeWeapon).Level));
        Assert.NotNull(inventory.GetSlotEquipment(inventory.GetSelectedHero()!, EquipmentType.Head));
    }
}
