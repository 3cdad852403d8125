namespace Vortane.Core.Battle;

/// <summary>How heroes are helped up. Speeds are shares of the whole progress a second.</summary>
public sealed class ReanimationSettings : Asset
{
    [field: Authored] public float AreaRadius { get; init; }

    [field: Authored] public float IncreaseProgressSpeedPerUnit { get; init; }

    /// <summary>Added for a hero who can get up without help.</summary>
    [field: Authored] public float IncreaseProgressSpeedBySelf { get; init; }

    [field: Authored] public float DecreaseProgressSpeed { get; init; }

    /// <summary>The share of health with which a hero rises.</summary>
    [field: Authored] public float ReanimatedHealthRatio { get; init; }
}
