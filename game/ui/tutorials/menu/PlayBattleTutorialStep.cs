namespace Vortane.Core;

/// <summary>The next battle. Its arrow hangs on the button and leaves everything else open.</summary>
public sealed class PlayBattleTutorialStep : MetaTutorialStep
{
    private Button _playButton = null!;
    private UIArrowTipTutorialWidget? _arrowTipWidget;

    protected override async Task Execute(CancellationToken token)
    {
        await WaitUntilMainThread(() => IsMainScreenFree, token);
        SetStageStarted();
        _playButton = MainScreen!.PlayButton;
        _arrowTipWidget = World.Copy(TutorialPanel.ArrowTipWidget, TutorialPanel.Transform);
        _arrowTipWidget.SceneObject.SetParent(_playButton.SceneObject, keepWorld: true);
        _arrowTipWidget.SceneObject.Get<Canvas>().Destroy();
        await Wait.NextFrame(token);
        _arrowTipWidget.Show((UiRect)_playButton.Transform, "", TipPlace.UpperLeft);
        await WaitUntilMainThread(() => UIService.ActiveScreen is UILoadingScreen, token);
        _arrowTipWidget.OrNull()?.SceneObject.Destroy();
    }
}
