namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>So much of something, or so much for each mission that has been reached.</summary>
public interface IRewardableCount : IRewardable
{
    int Count { get; }
    float CountMultiplier { get; }
    bool UseCountMultiplier { get; }
}
