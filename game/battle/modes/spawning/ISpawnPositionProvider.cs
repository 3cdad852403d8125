namespace Vortane.Core.Features.Position;

/// <summary>Provides the position of a new robot and its home.</summary>
public interface ISpawnPositionProvider
{
    bool TryGetPosition(out Vector3 position, out Vector3 homePosition);

    /// <summary>Forgets the places that it has returned.</summary>
    void Reset();
}
