namespace Vortane.Core.Battle.Impact;

/// <summary>A robot's leap to the place where one of its abilities strikes. Times are in seconds.</summary>
public sealed class JumpConfig : Asset, INormalised
{
    [field: Authored] public ImpactConfig Impact { get; init; } = null!;

    /// <summary>The effect of the ability whose place it leaps to.</summary>
    [field: Authored] public string EffectId { get; init; } = null!;

    /// <summary>Time for turning to the place.</summary>
    [field: Authored] public float PrepareDuration { get; init; }

    [field: Authored] public float JumpDuration { get; init; }

    void INormalised.Normalise(string address)
    {
        // Units move in fixed steps. With only one or two, a leap ends anywhere between its start and the next wall.
        if (JumpDuration < 0.1f)
            throw new InvalidOperationException("needs a jumpDuration of at least 0.1.");
    }
}
