/*
 * Adds equipment piece by piece, each in the rarity that the reward carries, and reports all the
 * pieces as one entry with the count.
 */
namespace Vortane.Meta.Features.Rewarding.Service.Collectors;

public sealed class EquipmentCollector(EquipmentService equipmentService) : IRewardCollector
{
    public EntityKind Kind => EntityKind.Equipment;

    public IReadOnlyList<EntityQuantity<IRewardable>> Collect(IRewardable rewardable, int count)
    {
        for (var i = 0; i < count; i++)
            equipmentService.Add(rewardable.Id, rewardable.Rarity);
        return [new(rewardable, count)];
    }
}
