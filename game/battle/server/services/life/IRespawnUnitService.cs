namespace Vortane.Core.Services;

public interface IRespawnUnitService
{
    /// <summary>With the unit's network identifier.</summary>
    event Action<uint>? Respawned;

    /// <summary>On the server: puts a unit back into play with everything full except its energy.</summary>
    void Respawn(IRespawnable respawnable, PointData pointData);
}
