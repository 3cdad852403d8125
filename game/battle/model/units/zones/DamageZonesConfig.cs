namespace Vortane.Core.Battle;

/// <summary>The zones round a unit. Where two overlap, the one listed first counts.</summary>
public sealed class DamageZonesConfig : Asset
{
    private const float MultiplierTolerance = 0.1f;

    [Authored] private DamageZone[] _zones = [];

    /// <summary>For all angles that no other zone covers; its own angles are ignored.</summary>
    [field: Authored] public DamageZone DefaultZone { get; init; } = null!;

    public IReadOnlyList<DamageZone> AllZones
    {
        get => _zones;
        init => _zones = [.. value];
    }

    public static bool CheckLocalAngle(float localAngle, DamageZone zone)
    {
        var difference = zone.OffsetAngle - localAngle;
        difference = Math.Clamp(difference - MathF.Floor(difference / 360) * 360, 0, 360);
        if (difference > 180)
            difference -= 360;
        return MathF.Abs(difference) <= zone.HalfSizeAngle;
    }

    public DamageZone GetDamageZone(Vector3 vectorToHitPoint, Vector3 unitForward) =>
        GetDamageZoneByAngle(LocalAngle(unitForward, vectorToHitPoint));

    public DamageZone GetDamageZoneByAngle(float localAngle) =>
        GetDamageZoneIndexByAngle(localAngle) is >= 0 and var index ? _zones[index] : DefaultZone;

    /// <summary>Clients receive only the multiplier of a hit and find its zone by it.</summary>
    public DamageZone GetDamageZoneByMultiplier(float zoneMultiplier) =>
        Array.Find(_zones, zone => MathF.Abs(zone.Multiplier - zoneMultiplier) < MultiplierTolerance) ?? DefaultZone;

    /// <summary>-1 for the default zone.</summary>
    public int GetDamageZoneIndex(Vector3 incomingAttackVector, Vector3 unitForward) =>
        GetDamageZoneIndexByAngle(LocalAngle(unitForward, -incomingAttackVector));

    /// <inheritdoc cref="GetDamageZoneIndex"/>
    public int GetDamageZoneIndexByAngle(float localAngle)
    {
        for (var i = 0; i < _zones.Length; i++)
        {
            if (CheckLocalAngle(localAngle, _zones[i]))
                return i;
        }

        return -1;
    }

    private static float LocalAngle(Vector3 forward, Vector3 direction) => Angles.Signed(forward, direction with { Y = 0 }, Vector3.UnitY);
}
