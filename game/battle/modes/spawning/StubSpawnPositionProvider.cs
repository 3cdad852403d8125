/*
 * Succeeds on each request with the same place, so there is nothing to remember and Reset does
 * nothing.
 */
namespace Vortane.Core.Features.Position;

/// <summary>Always returns the origin.</summary>
public sealed class StubSpawnPositionProvider : ISpawnPositionProvider
{
    public bool TryGetPosition(out Vector3 position, out Vector3 homePosition)
    {
        position = homePosition = Vector3.Zero;
        return true;
    }

    public void Reset()
    {
    }
}
