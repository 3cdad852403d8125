/*
 * Holds one used card as an immutable value: its config, its level, its stack level and its start
 * time. Equality and the hash take the config by its Id, together with the other three, so the
 * value can serve as a dictionary key. UnitNetworkCards replaces the value when a stack rises, and
 * UnitCardsController finds the running model by it.
 */
namespace Vortane.Core.Features.Cards.Shared;

/// <summary>A card that a unit has, and since when. The same card taken at another time is a different value.</summary>
public readonly struct UsedCardData(CardConfig config, byte level, byte stackLevel, TimeSpan startTime) : IEquatable<UsedCardData>
{
    /// <summary>
    /// A newly used card starts at stack 1, not 0.
    /// </summary>
    public UsedCardData(CardConfig config, byte level, TimeSpan startTime) : this(config, level, 1, startTime)
    {
    }

    public CardConfig Config { get; } = config;

    public byte Level { get; } = level;

    public byte StackLevel { get; } = stackLevel;

    /// <summary>On the battle's clock.</summary>
    public TimeSpan StartTime { get; } = startTime;

    /// <summary>
    /// Reads Config without a null check, so a default value throws here, although it can be
    /// compared, hashed and printed.
    /// </summary>
    public bool HasMaxStackLevel => Config.MaxStackLevel == StackLevel;

    public static bool operator ==(UsedCardData left, UsedCardData right) => left.Equals(right);

    public static bool operator !=(UsedCardData left, UsedCardData right) => !left.Equals(right);

    /// <summary>
    /// From stack 1 this makes a separate value with stack 2 and the given start time. The old
    /// value stays as it was and still finds the old model.
    /// </summary>
    public UsedCardData CreateWithNextStackLevel(TimeSpan startTime) => new(Config, Level, (byte)(StackLevel + 1), startTime);

    public bool Equals(UsedCardData other) =>
        Config?.Id == other.Config?.Id && Level == other.Level && StackLevel == other.StackLevel && StartTime == other.StartTime;

    public override bool Equals(object? obj) => obj is UsedCardData other && Equals(other);

    public override int GetHashCode() => HashCode.Combine(Config?.Id, Level, StackLevel, StartTime);

    public override string ToString() => $"Id: {Config?.Id}, Level: {Level}, StackLevel: {StackLevel}, StartTime: {StartTime}";
}
