namespace Vortane.Meta.Features.Rewarding.Service;

/// <summary>May make something else of a reward of one kind before it is granted. A class that implements it is found by itself.</summary>
public interface IRewardConverter
{
    EntityKind Kind { get; }

    EntityQuantity<IRewardable> Convert(IRewardable rewardable, int count);
}
