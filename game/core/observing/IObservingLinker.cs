namespace Vortane.Infrastructure.Observing;

/// <summary>Connects what it was given, and parts it again.</summary>
public interface IObservingLinker
{
    void Link();

    void Unlink();
}
