namespace Engine;

/// <summary>
/// Decides which clients may join. The server asks it about each client. On the client, it waits for the answer and can
/// load what the battle needs before it accepts. Everything else that the server sends waits until then, in order.
/// </summary>
public abstract class Authenticator : SceneComponent
{
    /// <summary>Raised on a client that has accepted.</summary>
    public event Action? Accepted;

    /// <summary>Accepts a client on the server.</summary>
    public void Accept(Peer peer) => peer.Accepted = true;

    /// <summary>Disconnects a client, after it has received everything sent to it.</summary>
    public void Reject(Peer peer) => peer.Disconnect();

    /// <summary>Accepts the server, on a client. Does nothing if the connection has been lost meanwhile.</summary>
    public void Accept()
    {
        if (IsInCharge && World.Network.Client.Accept())
            Accepted?.Invoke();
    }

    /// <summary>Disconnects from the server, on a client.</summary>
    public void Reject()
    {
        if (IsInCharge)
            World.Network.Client.Disconnect();
    }

    /// <summary>Called when a client has connected. Accept or reject it, now or later.</summary>
    protected internal virtual void OnServerAuthenticate(Peer peer) => Accept(peer);

    protected internal virtual void OnStartClient() { }

    protected internal virtual void OnStopClient() { }

    /// <summary>
    /// False if another authenticator handles the current connection. Loading can end after the next connection has
    /// begun.
    /// </summary>
    private bool IsInCharge => World.Network.Manager?.Authenticator == this;
}
