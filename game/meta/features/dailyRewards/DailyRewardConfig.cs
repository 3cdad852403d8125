namespace Vortane.Meta.Features.DailyReward;

/// <summary>Two of them are equal if their identifiers are equal.</summary>
public sealed class DailyRewardConfig : IEquatable<DailyRewardConfig>
{
    [Authored] private float _delayHours;

    [field: Authored] public string Id { get; init; } = null!;

    /// <summary>The time from the player's first start until it is available.</summary>
    public TimeSpan Delay => TimeSpan.FromHours(_delayHours);

    [field: Authored] public string NotificationMessage { get; init; } = "";

    [field: Authored] public RewardConfig Reward { get; init; } = null!;

    public bool Equals(DailyRewardConfig? other) => other?.Id == Id;

    public override bool Equals(object? obj) => Equals(obj as DailyRewardConfig);

    public override int GetHashCode() => Id.GetHashCode();
}
