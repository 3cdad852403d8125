namespace Vortane.Infrastructure.Observing;

/// <summary>Connects observables and observers, and disconnects them again.</summary>
public interface IObservingLinker
{
    void Link();

    void Unlink();
}
