/*
 * Adds the hero once per count; with the count 0 that HeroConverter can return, nothing is added.
 */
namespace Vortane.Meta.Features.Rewarding.Service.Collectors;

public sealed class HeroCollector(HeroService heroService) : IRewardCollector
{
    public EntityKind Kind => EntityKind.Hero;

    public IReadOnlyList<EntityQuantity<IRewardable>> Collect(IRewardable rewardable, int count)
    {
        for (var i = 0; i < count; i++)
            heroService.Add(rewardable.Id);
        return [new(rewardable, count)];
    }
}
