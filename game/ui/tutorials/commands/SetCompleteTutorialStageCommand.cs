/*
 * Console command that marks the chosen stage as completed and saves that to the model. The
 * choices come from both the menu's lessons and the campaign missions' lessons; an empty choice
 * does nothing.
 */
namespace Vortane.Core;

/// <summary>Skips a stage of the lessons.</summary>
public sealed class SetCompleteTutorialStageCommand : ConsoleCommand
{
    [ConsoleField(Options = nameof(GetTutorialStageIds))] public string TutorialStageId = "";

    private TutorialService _tutorialService = null!;
    private MetaTutorialMediator _metaTutorialMediator = null!;
    private CampaignService _campaignService = null!;
    private string[]? _tutorialStageIds;

    public override string Path => "Meta/Tutorial/Set Stage Complete";

    [Inject]
    public void Constructor(TutorialService tutorialService, MetaTutorialMediator metaTutorialMediator, CampaignService campaignService) =>
        (_tutorialService, _metaTutorialMediator, _campaignService) = (tutorialService, metaTutorialMediator, campaignService);

    public override void Execute()
    {
        if (!string.IsNullOrEmpty(TutorialStageId))
            _tutorialService.SetStageCompleted(TutorialStageId, saveToModel: true);
    }

    /// <summary>
    /// Built on the first call and then reused, since it lists all stages, completed or not. A
    /// mission without a runner template adds nothing, and an id shared by several missions appears
    /// once.
    /// </summary>
    private string[] GetTutorialStageIds() => _tutorialStageIds ??=
    [
        .. _metaTutorialMediator.AllStageIds
            .Concat(_campaignService.Sequence.Missions.SelectMany(mission => mission.TutorialRunnerTemplate?.GetStageIds() ?? []))
            .Distinct(),
    ];
}
