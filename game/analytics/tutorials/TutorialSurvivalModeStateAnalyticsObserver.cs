/*
 * Reports the waves of a survival battle as tutorial steps. Wave events for spawning and
 * destruction become start and finish, and both go through Report, which asks TutorialMediator
 * whether the tutorial is still running. The first wave event after it has stopped makes the
 * observer dispose itself.
 */
namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>Reports the waves of a new player's first battle, as long as its lessons run.</summary>
public sealed class TutorialSurvivalModeStateAnalyticsObserver(
    IAnalyticsMediator analyticsMediator, CampaignService campaignService, PlaytimeService playtimeService, TutorialMediator tutorialMediator)
    : BaseAnalyticsObserver<SurvivalModeState>(analyticsMediator, campaignService)
{
    protected override void Subscribe(SurvivalModeState observable)
    {
        Subscriptions.Add<Action<SurvivalWaveState>>(OnSpawningStarted, on => observable.Wave.SpawningStarted += on, off => observable.Wave.SpawningStarted -= off);
        Subscriptions.Add<Action<SurvivalWaveState>>(OnDestroyed, on => observable.Wave.Destroyed += on, off => observable.Wave.Destroyed -= off);
    }

    private void OnSpawningStarted(SurvivalWaveState wave) => Report(wave, TutorialEventData.EventType.Start);

    private void OnDestroyed(SurvivalWaveState wave) => Report(wave, TutorialEventData.EventType.Finish);

    private void Report(SurvivalWaveState wave, TutorialEventData.EventType type)
    {
        // The number in the name is one above Index, so Index 0 is reported as mission1_wave1.
        if (tutorialMediator.IsRunning)
            _analyticsMediator.SendCustomEvent(new TutorialEventData($"mission1_wave{wave.Index + 1}", type, playtimeService.GetPlayTime()));
        else
            Dispose();
    }
}
