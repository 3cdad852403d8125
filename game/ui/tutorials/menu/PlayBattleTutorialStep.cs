namespace Vortane.Core;

/// <summary>Points to the button for the next battle, and leaves everything else usable.</summary>
public sealed class PlayBattleTutorialStep : MetaTutorialStep
{
    private UIArrowTipTutorialWidget? _arrowTipWidget;

    protected override async Task Execute(CancellationToken token)
    {
        await WaitUntilMainThread(() => IsMainScreenFree, token);
        SetStageStarted();
        while (UIService.ActiveScreen is not UILoadingScreen)
        {
            // Some ways through the menu create a new main screen, with a new button.
            if (!_arrowTipWidget.Exists() && MainScreen is { } screen)
                await PointAt(screen.PlayButton, token);
            await Wait.NextFrame(token);
        }

        _arrowTipWidget.OrNull()?.SceneObject.Destroy();
    }

    private async Task PointAt(Button playButton, CancellationToken token)
    {
        _arrowTipWidget = World.Copy(TutorialPanel.ArrowTipWidget, TutorialPanel.Transform);
        _arrowTipWidget.SceneObject.SetParent(playButton.SceneObject, keepWorld: true);
        _arrowTipWidget.SceneObject.Get<Canvas>().Destroy();
        await Wait.NextFrame(token);
        _arrowTipWidget.OrNull()?.Show((UiRect)playButton.Transform, "", TipPlace.UpperLeft);
    }
}
