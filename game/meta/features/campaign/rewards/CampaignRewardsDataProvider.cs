/*
 * Ties the record of collected campaign rewards to its storage key.
 */
namespace Vortane.Meta.Features.Campaign;

public sealed class CampaignRewardsDataProvider(IOnlineData data) : CloudRecord<CampaignRewardsEntity>(data, "CampaignRewards");
