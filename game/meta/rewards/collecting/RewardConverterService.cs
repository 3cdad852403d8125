namespace Vortane.Meta.Features.Rewarding.Service;

public sealed class RewardConverterService(IReadOnlyList<IRewardConverter> converters)
{
    private readonly Dictionary<EntityKind, IRewardConverter> _converters = converters.ToDictionary(converter => converter.Kind);

    /// <summary>Returns the reward unchanged if there is no converter for it.</summary>
    public EntityQuantity<IRewardable> Convert(IRewardable rewardable, int count) =>
        _converters.TryGetValue(rewardable.Kind, out var converter) ? converter.Convert(rewardable, count) : new(rewardable, count);
}
