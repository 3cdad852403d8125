namespace Vortane.Core.Battle.Server;

/// <summary>The senders of a battle by the kind of object that they ask for.</summary>
public interface IReadOnlyObjectCommandSenderRepository
{
    bool Contains<T>();

    ObjectCommandSender<T> Get<T>();
}
