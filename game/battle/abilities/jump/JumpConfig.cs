namespace Vortane.Core.Battle.Impact;

/// <summary>Lets a robot leap to where one of its abilities strikes. Times are seconds.</summary>
public sealed class JumpConfig : Asset
{
    [field: Authored] public ImpactConfig Impact { get; init; } = null!;

    /// <summary>Which effect of the ability it follows.</summary>
    [field: Authored] public string EffectId { get; init; } = null!;

    /// <summary>Meanwhile it turns to the place.</summary>
    [field: Authored] public float PrepareDuration { get; init; }

    [field: Authored] public float JumpDuration { get; init; }
}
