namespace Vortane.Meta.Features.Rewarding.Service;

/// <summary>Knows from what a random reward is drawn. A class that implements it is found by itself.</summary>
public interface IRewardableProvider
{
    RewardableType Type { get; }

    IEnumerable<IRewardable> Get();
}
