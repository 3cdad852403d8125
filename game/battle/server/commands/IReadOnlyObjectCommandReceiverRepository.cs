namespace Vortane.Core.Battle.Server;

/// <summary>The receivers of a battle by the kind of object that is asked for.</summary>
public interface IReadOnlyObjectCommandReceiverRepository
{
    bool Contains<T>();

    IObjectCommandReceiver<T> Get<T>();
}
