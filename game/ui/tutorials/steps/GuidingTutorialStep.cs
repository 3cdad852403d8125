namespace Vortane.Core;

/// <summary>A step that shows the player what to do, and reports when its stage begins.</summary>
public abstract class GuidingTutorialStep : TutorialStep
{
    protected UITutorialPanel TutorialPanel { get; private protected set; } = null!;

    /// <summary>None if the player's progress is not recorded.</summary>
    protected IStageIdentifier? ParentStage { get; private protected set; }

    /// <summary>Whether the loading screen is still fading out. A tip would be shown over it.</summary>
    protected bool IsLoadingScreenVisible => UIScreenFade.IsAnyVisible(World);

    protected void SetStageStarted()
    {
        if (ParentStage is not null)
            TutorialService.SetStageStarted(ParentStage.StageId);
    }

    protected async Task ShowTutorialFade(CancellationToken token)
    {
        TutorialPanel.FadeWidget.Show();
        await Wait.Seconds(0.1, token);
    }
}
