namespace Vortane.Core.Features.Position;

/// <summary>Tells where a robot appears and where it feels at home.</summary>
public interface ISpawnPositionProvider
{
    bool TryGetPosition(out Vector3 position, out Vector3 homePosition);

    /// <summary>Forgets the places that it has given.</summary>
    void Reset();
}
