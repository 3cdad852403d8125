namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>A reward with an amount, or with an amount for each mission that was reached.</summary>
public interface IRewardableCount : IRewardable
{
    int Count { get; }
    float CountMultiplier { get; }
    bool UseCountMultiplier { get; }
}
