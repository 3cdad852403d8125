namespace Engine;

/// <summary>
/// Decides who may join. The server asks it about each client; on the client it waits for the answer and may load
/// what the battle needs before it accepts: until then everything else that the server sends waits in order.
/// </summary>
public abstract class Authenticator : SceneComponent
{
    /// <summary>On a client that has accepted.</summary>
    public event Action? Accepted;

    /// <summary>Accepts a client on the server.</summary>
    public void Accept(Peer peer) => peer.Accepted = true;

    /// <summary>Disconnects a client; what was sent to it arrives before.</summary>
    public void Reject(Peer peer) => peer.Disconnect();

    /// <summary>Accepts the server on its client. Does nothing when the connection has been lost meanwhile.</summary>
    public void Accept()
    {
        if (IsInCharge && World.Network.Client.Accept())
            Accepted?.Invoke();
    }

    /// <summary>Disconnects the client from the server.</summary>
    public void Reject()
    {
        if (IsInCharge)
            World.Network.Client.Disconnect();
    }

    /// <summary>A client has connected. Accept or reject it, now or later.</summary>
    protected internal virtual void OnServerAuthenticate(Peer peer) => Accept(peer);

    protected internal virtual void OnStartClient() { }

    protected internal virtual void OnStopClient() { }

    /// <summary>
    /// False when another authenticator decides about the present connection: loading may end only
    /// after the next one has begun.
    /// </summary>
    private bool IsInCharge => World.Network.Manager?.Authenticator == this;
}
