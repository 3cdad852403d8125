namespace Engine;

/// <summary>
/// Starts and stops the network of its world. Override its hooks to react to connections. Only one manager can be
/// active at a time.
/// </summary>
public class NetManager : SceneComponent
{
    /// <summary>The scheme of the addresses that clients connect to.</summary>
    public const string Scheme = "kcp";

    [Authored] private NetTransport _transport = new();
    [Authored] private Authenticator? _authenticator;

    public NetTransport Transport => _transport;

    /// <summary>Decides which clients may join. Without it, all are accepted. Change it only before a start.</summary>
    public Authenticator? Authenticator
    {
        get => _authenticator;
        set => _authenticator = value;
    }

    /// <summary>Starts a server and a client in one process. If the port is taken, the host runs without other players.</summary>
    public void StartHost() => World.Network.Start(this, asServer: true, asClient: true, null);

    /// <exception cref="IOException">The port is taken.</exception>
    public void StartServer() => World.Network.Start(this, asServer: true, asClient: false, null);

    /// <summary>
    /// Begins to connect to an address such as kcp://localhost:7777. If this fails, <see cref="OnClientError"/> is
    /// called in a later tick.
    /// </summary>
    public void StartClient(Uri server) => World.Network.Start(this, asServer: false, asClient: true, server);

    public void StopHost() => Stop();

    public void StopServer() => Stop();

    /// <summary>On a host, this only stops its client.</summary>
    public void StopClient() => Stop(clientOnly: true);

    protected internal virtual void OnStartServer() { }

    protected internal virtual void OnStopServer() { }

    protected internal virtual void OnServerConnect(Peer peer) { }

    /// <summary>Called when the client has a player and is about to receive the spawned objects.</summary>
    protected internal virtual void OnServerReady(Peer peer) { }

    /// <summary>Called after the client has left. Its objects remain; after this hook they have no owner.</summary>
    protected internal virtual void OnServerDisconnect(Peer peer) { }

    protected internal virtual void OnStartClient() { }

    protected internal virtual void OnClientConnect() { }

    /// <summary>Called when the client ends, whichever side has caused it, even if it was never connected.</summary>
    protected internal virtual void OnClientDisconnect() { }

    /// <summary>
    /// Called with the reason if the client couldn't connect or has lost its connection.
    /// <see cref="OnClientDisconnect"/> follows.
    /// </summary>
    protected internal virtual void OnClientError(DisconnectReason error, string reason) { }

    /// <summary>
    /// For servers that let their clients wait during a change of scenes. It is never called, because the game changes
    /// scenes itself.
    /// </summary>
    protected internal virtual void OnClientNotReady() { }

    /// <summary>If another manager has started the network, this doesn't stop it.</summary>
    protected override void WhenDestroyed() => Stop();

    private void Stop(bool clientOnly = false)
    {
        if (World.Network.Manager == this)
            World.Network.Stop(clientOnly);
    }
}
