namespace Vortane.Core.Services;

/// <summary>The result of one hit.</summary>
public readonly record struct DamageData(
    uint CasterId,
    uint ReceiverId,
    bool IsBlocked,
    bool IsCritical,
    bool IsFatal,
    float Damage,
    DamageType DamageType,
    float DamageZoneMultiplier,
    float DamageByDistanceMultiplier);
