namespace Vortane.Core.Battle.Shared;

public static class PhysicHelper
{
    /// <summary>Room for the answer to one question to the physics; the next question overwrites it.</summary>
    public static RayHit[] HitResults => World.Current.Slot<Room>().Hits;

    /// <summary>When a battle has gone: the last answers would keep all of it in memory.</summary>
    public static void Forget(World world) => Array.Clear(world.Slot<Room>().Hits);

    private sealed class Room
    {
        public readonly RayHit[] Hits = new RayHit[256];
    }
}
