/*
 * Checks how the direction of a hit, relative to where the unit faces, selects a damage zone, and
 * how a zone is found again from its multiplier.
 */
namespace Vortane.Tests.Battle;

public sealed class DamageZoneTests
{
    /// <summary>
    /// The zone at 170 ± 20 reaches from 150 to 190 degrees, so -175 (that is 185) lies inside and
    /// -165 (195) outside.
    /// </summary>
    private static readonly DamageZonesConfig Zones = new()
    {
        DefaultZone = new() { Multiplier = 1 },
        AllZones =
        [
            new() { Multiplier = 2, OffsetAngle = 170, HalfSizeAngle = 20 },
            new() { Multiplier = 0, OffsetAngle = 0, HalfSizeAngle = 60 },
            new() { Multiplier = 5, OffsetAngle = 60, HalfSizeAngle = 10 },
        ],
    };

    [Theory]
    [InlineData("in the front shield", 0, 0)]
    [InlineData("on its border, where the first zone listed counts", 60, 0)]
    [InlineData("beyond it", 61, 5)]
    [InlineData("to the left nothing is special", -90, 1)]
    [InlineData("the back reaches round the half circle", -175, 2)]
    [InlineData("but no farther", -165, 1)]
    public void ZoneOfAHit(string why, float degreesToTheRight, float multiplier)
    {
        // The unit faces right; the height of the hit doesn't matter.
        var (sin, cos) = MathF.SinCos((degreesToTheRight + 90) * MathF.PI / 180);
        var toHit = new Vector3(sin, 3, cos);
        Assert.True(multiplier == Zones.GetDamageZone(toHit, Vector3.UnitX).Multiplier, why);
        // The index is looked up with the opposite vector. A negative index means no special zone,
        // hence multiplier 1.
        Assert.Equal(multiplier, Zones.GetDamageZoneIndex(-toHit, Vector3.UnitX) is >= 0 and var index ? Zones.AllZones[index].Multiplier : 1);
    }

    /// <summary>
    /// 2.05 is close enough to find 2, while 3 matches nothing and yields the default zone.
    /// </summary>
    [Fact]
    public void ClientsFindTheZoneByItsMultiplier() =>
        Assert.Equal((2, 1), (Zones.GetDamageZoneByMultiplier(2.05f).Multiplier, Zones.GetDamageZoneByMultiplier(3).Multiplier));
}
