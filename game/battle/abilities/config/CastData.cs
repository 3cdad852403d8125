namespace Vortane.Core.Battle.Impact;

/// <summary>What the caster can do during the cast. Shooting, striking and reloading are never possible.</summary>
public sealed class CastData
{
    [field: Authored] public bool CanMove { get; init; }

    [field: Authored] public bool CanRotate { get; init; }

    /// <summary>The cast lasts until all effects are over, not for its duration.</summary>
    [field: Authored] public bool WaitEffects { get; init; }

    /// <summary>Seconds.</summary>
    [field: Authored] public float Duration { get; init; }
}
