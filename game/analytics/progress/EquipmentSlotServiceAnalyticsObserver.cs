/*
 * Reports each upgrade of an equipment slot, with the level that the service's event brings.
 */
namespace Vortane.Core.Systems.Client.Analytics;

public sealed class EquipmentSlotServiceAnalyticsObserver(IAnalyticsMediator analyticsMediator, CampaignService campaignService)
    : BaseAnalyticsObserver<EquipmentSlotService>(analyticsMediator, campaignService)
{
    protected override void Subscribe(EquipmentSlotService observable) =>
        Subscriptions.Add<Action<EquipmentType, int>>(Report, on => observable.Upgraded += on, off => observable.Upgraded -= off);

    /// <summary>
    /// The slot is named by its enum name, for example "RangeWeapon", not by the identifier of the
    /// item in it.
    /// </summary>
    private void Report(EquipmentType type, int level) =>
        _analyticsMediator.SendCustomEvent(new EquipmentSlotLevelUpEventData(type.ToString(), level, Mission.Index, Mission.WavesPassed));
}
