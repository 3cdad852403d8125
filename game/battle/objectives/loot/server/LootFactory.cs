/*
 * Builds one loot object from a picked reward, complete with data and position before
 * LootHandleFacade spawns it.
 */
namespace Vortane.Core.Network.Server;

public sealed class LootFactory(Loot lootTemplate, ITemplateFactory templateFactory)
{
    public Loot Create(EntityQuantity<IRewardable> reward, INetworkIdentifiable lootHost, INetworkIdentifiable targetClient, Vector3 position)
    {
        var loot = templateFactory.Instantiate(lootTemplate);
        loot.State.Data = new(reward.Entity.Id, reward.Entity.Kind, reward.Quantity, reward.Entity.Rarity);
        loot.Transform.Position = position;
        // Both identities must exist, because a null one throws here.
        loot.P2PObject.SetData(lootHost.Identity!.NetId, targetClient.Identity!.NetId);
        return loot;
    }
}
