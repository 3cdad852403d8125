namespace Vortane.Meta.Features.Rewarding.Service;

/// <summary>Can replace a reward of one kind before it is granted. Implementations are found automatically.</summary>
public interface IRewardConverter
{
    EntityKind Kind { get; }

    EntityQuantity<IRewardable> Convert(IRewardable rewardable, int count);
}
