namespace Engine;

/// <summary>
/// Starts and stops the network of its world, and hears what happens in it through its hooks. Only one runs at a time.
/// </summary>
public class NetManager : SceneComponent
{
    /// <summary>The scheme of the addresses that clients connect to.</summary>
    public const string Scheme = "kcp";

    [Authored] private NetTransport _transport = new();
    [Authored] private Authenticator? _authenticator;

    public NetTransport Transport => _transport;

    /// <summary>Decides which clients may join; without one all are accepted. Exchange it before a start.</summary>
    public Authenticator? Authenticator
    {
        get => _authenticator;
        set => _authenticator = value;
    }

    /// <summary>Starts a server with a client of its own. It runs even when the port is taken, then without other players.</summary>
    public void StartHost() => World.Network.Start(this, asServer: true, asClient: true, null);

    /// <exception cref="IOException">The port is taken.</exception>
    public void StartServer() => World.Network.Start(this, asServer: true, asClient: false, null);

    /// <summary>Starts to connect, to an address such as kcp://localhost:7777. If it fails, <see cref="OnClientError"/> comes in a later tick.</summary>
    public void StartClient(Uri server) => World.Network.Start(this, asServer: false, asClient: true, server);

    public void StopHost() => Stop();

    public void StopServer() => Stop();

    /// <summary>On a host it ends the own client only.</summary>
    public void StopClient() => Stop(clientOnly: true);

    protected internal virtual void OnStartServer() { }

    protected internal virtual void OnStopServer() { }

    protected internal virtual void OnServerConnect(Peer peer) { }

    /// <summary>The client has a player and begins to see the spawned objects.</summary>
    protected internal virtual void OnServerReady(Peer peer) { }

    /// <summary>The client has gone. Its objects stay; after this hook they have no owner.</summary>
    protected internal virtual void OnServerDisconnect(Peer peer) { }

    protected internal virtual void OnStartClient() { }

    protected internal virtual void OnClientConnect() { }

    /// <summary>The client ends, whichever side wanted it and whether or not it had been connected.</summary>
    protected internal virtual void OnClientDisconnect() { }

    /// <summary>Why the client could not connect or lost its connection. Its end follows.</summary>
    protected internal virtual void OnClientError(DisconnectReason error, string reason) { }

    /// <summary>
    /// For a server that makes its clients wait while it changes scenes. Never called: the game
    /// changes its scenes itself.
    /// </summary>
    protected internal virtual void OnClientNotReady() { }

    /// <summary>What another manager has started goes on.</summary>
    protected override void WhenDestroyed() => Stop();

    private void Stop(bool clientOnly = false)
    {
        if (World.Network.Manager == this)
            World.Network.Stop(clientOnly);
    }
}
