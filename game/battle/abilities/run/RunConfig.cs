namespace Vortane.Core.Battle.Impact;

/// <summary>A robot's charge, which hurts the units that it runs into.</summary>
public sealed class RunConfig : Asset
{
    /// <summary>Its first effect chooses the target, and so limits the distance.</summary>
    [field: Authored("impactConfig")] public ImpactConfig Impact { get; init; } = null!;

    /// <summary>The factor to its walking speed.</summary>
    [field: Authored] public float SpeedMultiplier { get; init; }

    [field: Authored] public float Damage { get; init; }

    [field: Authored] public float DamageRadius { get; init; }

    [field: Authored] public IReadOnlyList<UnitActionDamageTrigger> DamageActions { get; init; } = [];

    /// <summary>The effects that the robot itself gets when it stops.</summary>
    [field: Authored] public IReadOnlyList<UnitEffectConfig> PostEffects { get; init; } = [];

    public EffectData? RunEffect => Impact?.Effects.FirstOrDefault();

    public float Distance => RunEffect?.TargetData.DetectionData?.Radius ?? 0;

    public float PreCastDuration => RunEffect?.ActivationData.Delay ?? 0;
}
