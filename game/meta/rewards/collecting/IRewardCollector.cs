namespace Vortane.Meta.Features.Rewarding.Service;

/// <summary>Grants what is of one kind. A class that implements it is found by itself.</summary>
public interface IRewardCollector
{
    EntityKind Kind { get; }

    /// <summary>Grants now, not when the result is read: that only tells what was granted.</summary>
    IReadOnlyList<EntityQuantity<IRewardable>> Collect(IRewardable rewardable, int count);
}
