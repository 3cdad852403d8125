namespace Vortane.Core;

/// <summary>
/// Leads the player out of the result. It records its stage itself, because the battle is gone before a parent step
/// could do so.
/// </summary>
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
        // The result already has a dark background. With a second one the first victory would be the darkest screen.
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
