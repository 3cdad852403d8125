namespace Vortane.Tests;

public sealed class MenuLessonsTests
{
    [Fact]
    public void ANewcomerIsLedThroughTheMenu()
    {
        var profile = ProfileFile.InMemory();
        using (var first = TestGame.InMenu(profile: profile))
        {
            first.Run(() =>
            {
                var campaign = first.World.Container.Resolve<CampaignProgressModel>();
                campaign.MoveTo(1, 0);
                campaign.IsDirty = true;
            });
            first.RunTicks(400);
        }

        using var game = new TestGame(withLessons: true, profile: profile);
        game.RunUntilScreen<UIMainScreen>();
        var panel = game.World.Container.Resolve<UITutorialPanel>();
        var inv = game.World.Container.Resolve<InventoryFacade>();
        var last = "";
        var pressed = new HashSet<string>();
        for (var i = 0; i < 400; i++)
        {
            game.RunTicks(30);
            var arrow = game.World.Scenes.All<UIArrowTipTutorialWidget>().LastOrDefault(tip => tip.IsWorking && tip.Get<CanvasGroup>()!.Alpha > 0.9f && tip.Target.Exists() && tip.Target.SceneObject.ActiveInScene);
            var line = $"{game.Screen?.GetType().Name} fade {panel.FadeWidget.SceneObject.Active} arrow {arrow?.Target?.SceneObject.Path} done {string.Join(" ", game.World.Container.Resolve<TutorialService>().GetCompletedStages())}";
            line += $" items {string.Join(",", inv.GetEquipmentsForSelectedHeroClass().Select(e => e.Config.Id))}";
            if (line != last)
                Console.WriteLine($"{i} {line}");
            last = line;
            if (arrow is not null)
                game.World.Pointers.Tap(arrow.Target!);
            else
            {
                var button = game.World.Scenes.All<Button>().LastOrDefault(button => (button is { SceneObject.Name: "CollectAll" } && button.Get<UIButton>()!.IsInteractable || button.Get<UICloseModalByButton>() is not null && i > 30) && game.World.Pointers.Reaches((UiRect)button.Transform) && pressed.Add(button.SceneObject.Path));
                if (button is not null) { game.World.Pointers.Tap((UiRect)button.Transform); Console.WriteLine(button.SceneObject.Path); }
                else if (game.Screen is not UIMainScreen main || !game.World.Pointers.Reaches((UiRect)main.HeroesButton.Transform)) game.World.Pointers.Tap(new System.Numerics.Vector2(960, 300));
            }
        }
    }
}
