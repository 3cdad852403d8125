namespace Vortane.Core;

/// <summary>
/// Who meets whom in a battle: who is in whose way, and whose triggers tell of whom. Questions ask layers, not this
/// table, so what meets nobody can still be hit, seen or searched for.
/// <para>Bullets and sight take everything on their layers that is no target for a wall, triggers too: areas and
/// catchers never stand on <see cref="Ground"/>, <see cref="Targets"/>, <see cref="Props"/> or <see cref="BulletStops"/>.</para>
/// </summary>
public static class BattleLayers
{
    /// <summary>Walls, floors and debris.</summary>
    public const int Ground = 0;

    /// <summary>The solid bodies of units, and areas that look for such.</summary>
    public const int Units = 9;

    /// <summary>The bodies of the fallen, which are in nobody's way.</summary>
    public const int Fallen = 10;

    /// <summary>What lies about to be collected.</summary>
    public const int Pickups = 11;

    /// <summary>Triggers that catch units.</summary>
    public const int Catchers = 12;

    /// <summary>Triggers around units that catch pickups. As catchers they would report their whole crowd to each other.</summary>
    public const int Collectors = 13;

    /// <summary>The camera's sight, and what becomes clear in it.</summary>
    public const int Camera = 17;

    public const int NoBuildZones = 19;

    /// <summary>What can be shot of a unit: a trigger around its body.</summary>
    public const int Targets = 21;

    /// <summary>What can be shot and stands in the way: barrels, totems, traps.</summary>
    public const int Props = 22;

    /// <summary>Cages and shields: they hold units, and no shot or sight asks for them.</summary>
    public const int Barriers = 23;

    /// <summary>Walls for bullets too that are none for sight.</summary>
    public const int BulletStops = 25;

    /// <summary>Where bullets are changed that fly through.</summary>
    public const int BulletAreas = 30;

    public static readonly LayerMask Walls = new(1u << Ground);

    /// <summary>Whatever a shot can hurt.</summary>
    public static readonly LayerMask Shootable = new(1u << Targets | 1u << Props);

    /// <summary>Whatever a shot can end at.</summary>
    public static readonly LayerMask Bullets = new(1u << Ground | 1u << Targets | 1u << Props | 1u << BulletStops);

    /// <summary>What is not listed meets everybody who is not either.</summary>
    private static readonly (int Layer, int[] Meets)[] Table =
    [
        (Units, [Ground, Units, Catchers, Props, Barriers, BulletStops]),
        (Fallen, [Ground]),
        (Pickups, [Ground, Collectors]),
        (Catchers, [Units]),
        (Collectors, [Pickups]),
        (Camera, [Camera]),
        (NoBuildZones, []),
        (Targets, []),
        (Props, [Ground, Units]),
        (Barriers, [Units]),
        (BulletAreas, []),
    ];

    public static void Apply(Physics physics)
    {
        foreach (var (layer, meets) in Table)
        {
            for (var other = 0; other < 32; other++)
                physics.IgnoreLayers(layer, other, ignore: !meets.Contains(other));
        }
    }
}
