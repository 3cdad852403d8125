namespace Vortane.Core;

/// <summary>Makes a hero collect the loot that is meant for it.</summary>
public sealed class UnitCollectLoot : UnitCollector
{
    protected override void Collect(UnitNetwork unit, Collider collider)
    {
        if (!unit.UnitNetworkState.IsDead && collider.Find<Loot>() is { State.IsCollected: false } loot && loot.P2PObject.TargetId == unit.NetId)
            loot.State.CollectorNetId = unit.NetId;
    }
}
