/*
 * Holds the values of a capsule and the limits they must keep. Normalise changes nothing: it tests
 * energy, chance and offset in this order and throws at the first one outside its range, both ends
 * of which are allowed.
 */
namespace Vortane.Core.Battle;

/// <summary>What an energy capsule holds and how likely it is dropped.</summary>
public sealed class EnergyCapsuleConfig : INormalised
{
    /// <summary>
    /// EnergyCapsuleChanceDropper draws between these two bounds, so changing them alters the odds
    /// as well as this check.
    /// </summary>
    public const float MinChance = 0;
    public const float MaxChance = 100;
    public const float MinEnergy = 0;
    public const float MaxEnergy = 100;
    public const float MinOffset = 0;
    /// <summary>
    /// The position calculator doubles the offset, so 5 allows a square with sides of 10 m.
    /// </summary>
    public const float MaxOffset = 5;

    [field: Authored] public float Energy { get; init; }

    /// <summary>Per cent.</summary>
    [field: Authored] public float DropChance { get; init; }

    /// <summary>Half the side of the square in which it lands.</summary>
    [field: Authored] public float MaxRandomPositionOffset { get; init; }

    void INormalised.Normalise(string address)
    {
        if (Energy is < MinEnergy or > MaxEnergy)
            throw new InvalidOperationException($"holds {Energy} energy; it has to be {MinEnergy} to {MaxEnergy}.");
        if (DropChance is < MinChance or > MaxChance)
            throw new InvalidOperationException($"is dropped with a chance of {DropChance} %; it has to be {MinChance} to {MaxChance}.");
        if (MaxRandomPositionOffset is < MinOffset or > MaxOffset)
            throw new InvalidOperationException($"lands up to {MaxRandomPositionOffset} m away; it has to be {MinOffset} to {MaxOffset}.");
    }
}
