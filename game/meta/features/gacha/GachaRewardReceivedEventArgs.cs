/*
 * Tells listeners which gacha gave which reward, after granting.
 */
namespace Vortane.Meta.Features.Gacha;

public sealed record GachaRewardReceivedEventArgs(GachaConfig Config, string RewardId);
