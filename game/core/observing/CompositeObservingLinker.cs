namespace Vortane.Infrastructure.Observing;

/// <summary>Several linkers as one. It links and unlinks in the same order.</summary>
public sealed class CompositeObservingLinker(params IObservingLinker[] linkers) : IObservingLinker
{
    private readonly IObservingLinker[] _linkers = linkers;

    public void Link()
    {
        foreach (var linker in _linkers)
            linker.Link();
    }

    public void Unlink()
    {
        foreach (var linker in _linkers)
            linker.Unlink();
    }
}
