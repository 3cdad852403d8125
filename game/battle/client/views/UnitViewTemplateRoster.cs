namespace Vortane.Core.Battle.Client;

/// <summary>Settings and templates that the views of all units share.</summary>
public sealed class UnitViewTemplateRoster : Asset
{
    [field: Authored] public WeaponSight WeaponSight { get; init; } = null!;

    /// <summary>How quickly the sight turns ahead of the hero and back, per second.</summary>
    [field: Authored] public float RotateLerpSpeed { get; init; } = 5;

    /// <summary>How far it turns ahead, in degrees.</summary>
    [field: Authored] public float PredictYRotation { get; init; } = 5;
}
