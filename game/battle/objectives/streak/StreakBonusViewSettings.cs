namespace Vortane.Core.Battle.Client;

/// <summary>How a streak's bonus falls, is collected and disappears.</summary>
public sealed class StreakBonusViewSettings : Asset
{
    [Authored] private float _collectDuration;
    [Authored] private float _blinkTimeBeforeExpired;

    /// <summary>The lowest and the highest jump.</summary>
    [field: Authored] public MinMaxFloat DropHeight { get; init; }

    [field: Authored] public Ease DropEase { get; init; } = Ease.Linear;

    public TimeSpan CollectDuration => _collectDuration.ToTimeSpan();

    public TimeSpan BlinkTimeBeforeExpired => _blinkTimeBeforeExpired.ToTimeSpan();
}
