namespace Vortane.Core.Battle.Impact;

/// <summary>Lets a robot charge and hurt whoever it runs into.</summary>
public sealed class RunConfig : Asset
{
    /// <summary>Its first effect finds whom to run at, and so says how far.</summary>
    [field: Authored("impactConfig")] public ImpactConfig Impact { get; init; } = null!;

    /// <summary>How much faster it is than when it walks.</summary>
    [field: Authored] public float SpeedMultiplier { get; init; }

    [field: Authored] public float Damage { get; init; }

    [field: Authored] public float DamageRadius { get; init; }

    [field: Authored] public IReadOnlyList<UnitActionDamageTrigger> DamageActions { get; init; } = [];

    /// <summary>What it gets itself when it stops.</summary>
    [field: Authored] public IReadOnlyList<UnitEffectConfig> PostEffects { get; init; } = [];

    public EffectData? RunEffect => Impact?.Effects.FirstOrDefault();

    public float Distance => RunEffect?.TargetData.DetectionData?.Radius ?? 0;

    public float PreCastDuration => RunEffect?.ActivationData.Delay ?? 0;
}
