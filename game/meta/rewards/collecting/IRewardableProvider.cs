namespace Vortane.Meta.Features.Rewarding.Service;

/// <summary>Provides the items that a random reward is drawn from. Implementations are found automatically.</summary>
public interface IRewardableProvider
{
    RewardableType Type { get; }

    IEnumerable<IRewardable> Get();
}
