/*
 * Listens to TutorialService and turns each stage start or completion into analytics events. Both
 * handlers first send an event with the raw stage id, then pass the id to ReportStep, which looks
 * up a newcomer step name and may send a second event with the play time. Subscribe registers each
 * handler together with its removal, so that the subscriptions can be undone.
 */
namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>
/// Reports the stages of all lessons. Those that every new player goes through are also reported under separate names.
/// </summary>
public sealed class TutorialServiceAnalyticsObserver(
    IAnalyticsMediator analyticsMediator, CampaignService campaignService, AnalyticsTutorialStepsNames analyticsTutorialStepsNames, PlaytimeService playtimeService)
    : BaseAnalyticsObserver<TutorialService>(analyticsMediator, campaignService)
{
    protected override void Subscribe(TutorialService observable)
    {
        Subscriptions.Add<Action<string>>(OnStageStarted, on => observable.StageStarted += on, off => observable.StageStarted -= off);
        Subscriptions.Add<Action<string>>(OnStageCompleted, on => observable.StageCompleted += on, off => observable.StageCompleted -= off);
    }

    private void OnStageStarted(string stageId)
    {
        _analyticsMediator.SendCustomEvent(new TutorialStageStartedEventData(stageId));
        ReportStep(stageId, TutorialEventData.EventType.Start);
    }

    private void OnStageCompleted(string stageId)
    {
        _analyticsMediator.SendCustomEvent(new TutorialStageCompletedEventData(stageId));
        ReportStep(stageId, TutorialEventData.EventType.Finish);
    }

    private void ReportStep(string stageId, TutorialEventData.EventType type)
    {
        // A stage without an entry yields null and a blank entry counts as none, so either one
        // gets just the raw event.
        if (analyticsTutorialStepsNames[stageId] is { } name && !string.IsNullOrWhiteSpace(name))
            _analyticsMediator.SendCustomEvent(new TutorialEventData(name, type, playtimeService.GetPlayTime()));
    }
}
