namespace Vortane.Core.Battle.Shared;

public static class PhysicHelper
{
    /// <summary>A shared buffer for the results of one physics query; the next query overwrites it.</summary>
    public static RayHit[] HitResults => World.Current.Slot<Room>().Hits;

    /// <summary>Called after a battle: the last results would keep all of it in memory.</summary>
    public static void Forget(World world) => Array.Clear(world.Slot<Room>().Hits);

    private sealed class Room
    {
        public readonly RayHit[] Hits = new RayHit[256];
    }
}
