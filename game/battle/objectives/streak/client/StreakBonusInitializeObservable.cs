/*
 * Follows the collection of bonuses and creates a client module for each. The state's ConfigId
 * selects the template, and Init then hands over the state and settings. StreakBonusSpawner adds a
 * bonus once its state is initialised, so ConfigId can be read immediately.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Gives each bonus the view of its kind.</summary>
public sealed class StreakBonusInitializeObservable(
    ILogger<StreakBonusInitializeObservable> logger, ITemplateFactory templateFactory, StreakBonusViewSettings viewSettings,
    StreakBonusMechanicSettings mechanicSettings, ClientModuleTemplateRepository templateRepository)
    : ObjectObserver<IReadOnlyObjectCollection<uint, ISharedStreakBonus>>
{
    protected override void Subscribe(IReadOnlyObjectCollection<uint, ISharedStreakBonus> bonuses)
    {
        // Bonuses that are already in the collection raise no Added for this observer, so they are
        // handled first.
        foreach (var bonus in bonuses)
            OnAdded(bonus);
        Subscriptions.Add(OnAdded, on => bonuses.Added += on, off => bonuses.Added -= off);
    }

    private void OnAdded(ISharedStreakBonus bonus)
    {
        // The core object becomes the parent, so the view disappears with it unless it detaches
        // itself.
        var module = templateFactory.Instantiate(templateRepository[bonus.State.ConfigId], bonus.SceneObject!.Transform);
        module.Init(bonus.State, viewSettings, mechanicSettings);
        logger.LogInfo($"Initialize [netId:{bonus.Identity!.NetId}]");
    }
}
