namespace Vortane.Meta.Features.Rewarding;

/// <summary>
/// Writes the numbers together with the loot itself, so that loot which is lost when the program is killed counts as not
/// received.
/// </summary>
public sealed class ReceivedLootSyncService(ReceivedLoot loot, IOnlineData data)
    : ModelSyncService(loot, () => data.SaveAsync(DataKey, loot.Heroes))
{
    public const string DataKey = "ReceivedLoot";
}
