namespace Vortane.Core.Battle;

/// <summary>How a streak's bonus falls and how long it lies there.</summary>
public sealed class StreakBonusMechanicSettings : Asset
{
    [Authored] private float _dropDuration;
    [Authored] private float _lifeTime;

    /// <summary>How far from the last robot it lands.</summary>
    [field: Authored] public float DropRadius { get; init; }

    public TimeSpan DropDuration => _dropDuration.ToTimeSpan();

    public TimeSpan LifeTime => _lifeTime.ToTimeSpan();
}
