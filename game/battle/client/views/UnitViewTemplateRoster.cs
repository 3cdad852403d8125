namespace Vortane.Core.Battle.Client;

/// <summary>What the views of all units share.</summary>
public sealed class UnitViewTemplateRoster : Asset
{
    [field: Authored] public WeaponSight WeaponSight { get; init; } = null!;

    /// <summary>How quickly the sight runs ahead of a turn, and comes back; a second.</summary>
    [field: Authored] public float RotateLerpSpeed { get; init; } = 5;

    /// <summary>How far, in degrees.</summary>
    [field: Authored] public float PredictYRotation { get; init; } = 5;
}
