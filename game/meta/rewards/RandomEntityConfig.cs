/*
 * Names a type to draw from instead of a certain item, and refuses content without one when it is
 * normalised.
 */
namespace Vortane.Meta.Features.Rewarding.Config;

/// <summary>A reward that is drawn when it is granted.</summary>
public sealed class RandomEntityConfig : RewardableEntityConfig
{
    [field: Authored("rewardableType")] public RewardableType Type { get; init; }

    /// <summary>
    /// Stays Random for each Type, which alone tells what is drawn from.
    /// </summary>
    public override EntityKind Kind => EntityKind.Random;

    public override void Normalise(string address)
    {
        base.Normalise(address);
        if (!ValidateEntityKind())
            throw new InvalidOperationException("needs a rewardableType: what it is drawn from.");
    }

    public bool ValidateEntityKind() => Type != RewardableType.None;
}
