namespace Vortane.Core.Features.Position;

/// <summary>When no place is left, it resets its provider and tries once more.</summary>
public sealed class AutoResetSpawnPositionProvider(ISpawnPositionProvider provider) : ISpawnPositionProvider
{
    public bool TryGetPosition(out Vector3 position, out Vector3 homePosition)
    {
        if (provider.TryGetPosition(out position, out homePosition))
            return true;
        provider.Reset();
        return provider.TryGetPosition(out position, out homePosition);
    }

    public void Reset() => provider.Reset();
}
