namespace Vortane.Core;

/// <summary>
/// Which layers collide in a battle, and which layers a trigger notices. Queries use layer masks, not this table, so an
/// object that collides with nothing can still be hit, seen or searched for.
/// <para>For bullets and sight, everything on their layers that is no target is a wall, triggers too: areas and
/// catchers are never on <see cref="Ground"/>, <see cref="Targets"/>, <see cref="Props"/> or
/// <see cref="BulletStops"/>.</para>
/// </summary>
public static class BattleLayers
{
    /// <summary>Walls, floors and debris.</summary>
    public const int Ground = 0;

    /// <summary>The solid bodies of units, and areas that look for them.</summary>
    public const int Units = 9;

    /// <summary>The bodies of the fallen, which block nothing.</summary>
    public const int Fallen = 10;

    /// <summary>Things that can be collected.</summary>
    public const int Pickups = 11;

    /// <summary>Triggers that catch units.</summary>
    public const int Catchers = 12;

    /// <summary>
    /// Triggers around units that catch pickups. On the layer of catchers, a whole crowd would report all its members
    /// to each other.
    /// </summary>
    public const int Collectors = 13;

    /// <summary>The camera's line of sight, and scenery that becomes transparent in it.</summary>
    public const int Camera = 17;

    public const int NoBuildZones = 19;

    /// <summary>The part of a unit that shots can hit: a trigger around its body.</summary>
    public const int Targets = 21;

    /// <summary>Objects that can be shot and are in the way: barrels, totems, traps.</summary>
    public const int Props = 22;

    /// <summary>Cages and shields: they hold units, but no shot or line of sight checks them.</summary>
    public const int Barriers = 23;

    /// <summary>Walls that stop bullets, but not the view.</summary>
    public const int BulletStops = 25;

    /// <summary>Areas that change bullets flying through them.</summary>
    public const int BulletAreas = 30;

    public static readonly LayerMask Walls = new(1u << Ground);

    /// <summary>Everything that a shot can hurt.</summary>
    public static readonly LayerMask Shootable = new(1u << Targets | 1u << Props);

    /// <summary>Everything that can stop a shot.</summary>
    public static readonly LayerMask Bullets = new(1u << Ground | 1u << Targets | 1u << Props | 1u << BulletStops);

    /// <summary>Layers that are not listed collide with all others that are not listed.</summary>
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
