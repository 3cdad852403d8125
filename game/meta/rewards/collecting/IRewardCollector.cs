namespace Vortane.Meta.Features.Rewarding.Service;

/// <summary>Grants one kind of reward. Implementations are found automatically.</summary>
public interface IRewardCollector
{
    EntityKind Kind { get; }

    /// <summary>Grants at once, not when the result is read: the result only tells what was granted.</summary>
    IReadOnlyList<EntityQuantity<IRewardable>> Collect(IRewardable rewardable, int count);
}
