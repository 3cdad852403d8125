/*
 * Reports new heroes and level-ups of the watched HeroService. The service's events bring a hero's
 * own identifier, which is resolved to the config's identifier for the reports. A set of known
 * config identifiers decides whether a hero is new.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class HeroServiceAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService) : BaseAnalyticsObserver<HeroService>(analyticsMediator, campaignService)
{
    /// <summary>Heroes that the player has, or has had since the start. A second copy is not reported.</summary>
    private readonly HashSet<string> _heroConfigIds = [];

    /// <summary>
    /// Fills the set with the heroes already owned, without which a further copy of one would be
    /// reported as new.
    /// </summary>
    protected override void OnSet(HeroService observable) => _heroConfigIds.UnionWith(observable.GetAll().Select(hero => hero.Config.Id));

    protected override void Subscribe(HeroService observable)
    {
        Subscriptions.Add<Action<string>>(ReportReceived, on => observable.Added += on, off => observable.Added -= off);
        Subscriptions.Add<Action<string>>(ReportLevelUp, on => observable.LevelUpgraded += on, off => observable.LevelUpgraded -= off);
    }

    private void ReportReceived(string heroId)
    {
        var id = Observable!.Get(heroId).Config.Id;
        // Add returns false for an identifier that is already in the set, so checking and
        // remembering are one step.
        if (_heroConfigIds.Add(id))
            _analyticsMediator.SendCustomEvent(new HeroReceivedEventData(id, Mission.Index, Mission.WavesPassed));
    }

    private void ReportLevelUp(string heroId)
    {
        var hero = Observable!.Get(heroId);
        _analyticsMediator.SendCustomEvent(new HeroLevelUpEventData(hero.Config.Id, hero.Level, Mission.Index, Mission.WavesPassed));
    }
}
