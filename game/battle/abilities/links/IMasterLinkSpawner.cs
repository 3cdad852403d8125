namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>The spawner from which all links of a tree go out. It says what everybody in the tree gets.</summary>
public interface IMasterLinkSpawner : ILinkSpawner
{
    /// <summary>The tree has grown or shrunk.</summary>
    void UpdateActualEffects();
}
