/*
 * Keeps the player's first start, the collected reward ids and the time of the last collection.
 * Init fills it from the record, and changes set IsDirty for the sync service. Reading either time
 * can also write: the callback given to NotAhead replaces the stored time and marks the model
 * dirty.
 */
namespace Vortane.Meta.Features.DailyReward;

/// <inheritdoc cref="DailyRewardsEntity"/>
public sealed class DailyRewardsModel(ITimeService timeService) : IChangeable
{
    private readonly List<string> _collectedRewards = [];
    private DateTime _created;
    private DateTime _lastCollected;

    public bool IsDirty { get; set; }

    /// <summary>All rewards are unlocked relative to this time.</summary>
    public DateTime CreatedTimeStamp => timeService.NotAhead(_created, now => (_created, IsDirty) = (now, true));

    /// <summary>The minimum if there was none.</summary>
    public DateTime LastCollectedRewardTimeStamp => timeService.NotAhead(_lastCollected, now => (_lastCollected, IsDirty) = (now, true));

    public void Init(DailyRewardsEntity? entity)
    {
        _collectedRewards.Clear();
        _collectedRewards.AddRange(entity?.CollectedRewards ?? []);
        _lastCollected = entity?.LastCollectedRewardTimeStamp ?? DateTime.MinValue;
        _created = entity?.CreatedTimeStamp ?? DateTime.MinValue;
        // The minimum means that no first start is known. Then it is now, and IsDirty gets it
        // saved.
        if (_created != DateTime.MinValue)
            return;
        _created = timeService.UtcNow;
        IsDirty = true;
    }

    /// <summary>In the order in which they were collected.</summary>
    public IReadOnlyList<string> GetCollectedRewards() => _collectedRewards;

    public bool IsRewardCollected(string id) => _collectedRewards.Contains(id);

    public void SetRewardCollected(string id)
    {
        // A repeated id must not move the last collection time, on which the banner depends.
        if (IsRewardCollected(id))
            return;
        _collectedRewards.Add(id);
        _lastCollected = timeService.UtcNow;
        IsDirty = true;
    }
}
