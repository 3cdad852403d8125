/*
 * Hands each request to the provider whose turn it is and moves the turn on whatever the outcome,
 * so a failure isn't passed to the next one. With three providers the turns run 0, 1, 2, 0.
 */
namespace Vortane.Core.Features.Position;

/// <summary>Uses several providers in turn, one for each request.</summary>
public sealed class CompositeSpawnPositionProvider(IEnumerable<ISpawnPositionProvider?> providers) : ISpawnPositionProvider
{
    private readonly ISpawnPositionProvider?[] _providers = [.. providers];
    private int _next;

    public bool TryGetPosition(out Vector3 position, out Vector3 homePosition)
    {
        if (_providers.Length == 0)
            throw new InvalidOperationException("There are no position providers. Add at least one.");
        var provider = _providers[_next];
        _next = (_next + 1) % _providers.Length;
        // A null entry still uses up its turn: it leaves these zeros and returns false.
        position = homePosition = Vector3.Zero;
        return provider?.TryGetPosition(out position, out homePosition) == true;
    }

    public void Reset()
    {
        foreach (var provider in _providers)
            provider?.Reset();
        _next = 0;
    }
}
