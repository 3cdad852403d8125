namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>A box in the scene; all AI groups know of the units inside. Its scale is its size.</summary>
public sealed class AIGlobalVisionTrigger : SceneComponent
{
    public static IReadOnlyList<AIGlobalVisionTrigger> AllGlobalVisionTriggers => All(World.Current);

    /// <summary>Writes the colliders in the box that can be aimed at into the buffer and returns their number.</summary>
    public int Cast(Span<Collider> found) =>
        World.Physics.OverlapBox(Transform.Position, Transform.WorldScale / 2, Transform.Rotation, found, BattleLayers.Shootable);

    internal static List<AIGlobalVisionTrigger> All(World world) => world.Slot<Working>().Triggers;

    protected override void WhenEnabled() => All(World).Add(this);

    protected override void WhenDisabled() => All(World).Remove(this);

    private sealed class Working
    {
        public readonly List<AIGlobalVisionTrigger> Triggers = [];
    }
}
