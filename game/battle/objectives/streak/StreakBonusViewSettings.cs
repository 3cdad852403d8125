namespace Vortane.Core.Battle.Client;

/// <summary>How a streak's bonus is seen to fall, to be taken and to go.</summary>
public sealed class StreakBonusViewSettings : Asset
{
    [Authored] private float _collectDuration;
    [Authored] private float _blinkTimeBeforeExpired;

    /// <summary>It jumps at least and at most so high.</summary>
    [field: Authored] public MinMaxFloat DropHeight { get; init; }

    [field: Authored] public Ease DropEase { get; init; } = Ease.Linear;

    public TimeSpan CollectDuration => _collectDuration.ToTimeSpan();

    public TimeSpan BlinkTimeBeforeExpired => _blinkTimeBeforeExpired.ToTimeSpan();
}
