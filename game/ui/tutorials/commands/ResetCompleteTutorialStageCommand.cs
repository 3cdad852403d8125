/*
 * Console command that clears the completed mark of the chosen stage; an empty choice does
 * nothing.
 */
namespace Vortane.Core;

/// <summary>Makes a stage of the lessons run once more.</summary>
public sealed class ResetCompleteTutorialStageCommand : ConsoleCommand
{
    [ConsoleField(Options = nameof(GetTutorialStageIds))] public string TutorialStageId = "";

    private TutorialService _tutorialService = null!;

    public override string Path => "Meta/Tutorial/Reset Stage Complete";

    [Inject]
    public void Constructor(TutorialService tutorialService) => _tutorialService = tutorialService;

    public override void Execute()
    {
        if (!string.IsNullOrEmpty(TutorialStageId))
            _tutorialService.ResetStageCompleted(TutorialStageId);
    }

    /// <summary>
    /// Read afresh on each call, because the completed stages change as the player advances or a
    /// command such as this one runs.
    /// </summary>
    private string[] GetTutorialStageIds() => [.. _tutorialService.GetCompletedStages()];
}
