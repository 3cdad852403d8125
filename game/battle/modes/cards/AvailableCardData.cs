/*
 * Pairs a card's config with a level and compares such pairs by value. Two pairs are equal if the
 * config ids and the levels match, even when the config objects differ.
 */
namespace Vortane.Core.Features.Cards.Shared;

/// <summary>A card that a unit may be offered.</summary>
public readonly struct AvailableCardData(CardConfig config, byte level) : IEquatable<AvailableCardData>
{
    public byte Level { get; } = level;

    public CardConfig Config { get; } = config;

    public static bool operator ==(AvailableCardData left, AvailableCardData right) => left.Equals(right);

    public static bool operator !=(AvailableCardData left, AvailableCardData right) => !left.Equals(right);

    /// <summary>
    /// A default value of this struct has no config, hence the null checks here and below.
    /// </summary>
    public bool Equals(AvailableCardData other) => Config?.Id == other.Config?.Id && Level == other.Level;

    public override bool Equals(object? obj) => obj is AvailableCardData other && Equals(other);

    /// <summary>
    /// Uses the same two values as Equals, so equal pairs share a hash code.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(Config?.Id, Level);

    public override string ToString() => $"Id: {Config?.Id}, Level: {Level}";
}
