namespace Vortane.Meta.Features.Common.Config;

/// <summary>What a reward can grant.</summary>
public abstract class RewardableEntityConfig : EntityConfig, IRewardable
{
    public abstract EntityKind Kind { get; }
}
