namespace Vortane.Core;

/// <summary>The way out of the result. It records its stage itself, for the battle is gone before anybody above could.</summary>
public sealed class EndOfMissionTutorialStep : BattleTutorialStep
{
    private UIWinPanelMediator _winPanel = null!;
    private bool _completed;

    private UiRect Exit => (UiRect)_winPanel.ExitButton.Transform;

    [Inject]
    public void Constructor(IUIBattleMediator uiBattleMediator) => _winPanel = (UIWinPanelMediator)uiBattleMediator.WinPanelMediator;

    protected override async Task Teach(CancellationToken token)
    {
        await WaitUntilMainThread(() => _winPanel.SceneObject.ActiveInScene && !TutorialPanel.FadeWidget.SceneObject.Active && World.Pointers.Reaches(Exit), token);
        SetStageStarted();
        // The result lies on a veil already. Below a second one the first victory would be the darkest.
        _winPanel.BrightParts.ForEach(TutorialUtils.AddToOverTutorialLayer);
        TutorialUtils.AddToOverTutorialLayer(Exit.SceneObject);
        await ShowTutorialFade(token);
        TutorialPanel.ArrowTipWidget.Show(Exit, "", TipPlace.Right);
        _winPanel.ExitButton.Clicked.Add(Complete);
        await WaitUntilMainThread(() => _completed, token);
    }

    private void Complete()
    {
        _completed = true;
        TutorialUtils.RemoveFromOverTutorialLayer(Exit.SceneObject);
        _winPanel.BrightParts.ForEach(TutorialUtils.RemoveFromOverTutorialLayer);
        TutorialPanel.FadeWidget.Hide();
        TutorialPanel.ArrowTipWidget.Hide();
        SetStageCompleted();
    }
}
