namespace Vortane.Core.Services;

/// <summary>What comes of one hit.</summary>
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
