namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>The spawner at the root of a tree of links. It decides which effects all units in the tree get.</summary>
public interface IMasterLinkSpawner : ILinkSpawner
{
    /// <summary>Called when the tree has grown or shrunk.</summary>
    void UpdateActualEffects();
}
