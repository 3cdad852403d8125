namespace Vortane.Core;

/// <summary>
/// The network of one battle. It raises events, so that the states and logic objects of a battle can subscribe instead
/// of deriving from it.
/// </summary>
public sealed class NetworkController : NetManager
{
    public const string TransportScheme = Scheme;

    public event Action? OnStartServerEvent;
    public event Action? OnStopServerEvent;
    public event Action<Peer>? OnServerConnectEvent;
    public event Action<Peer>? OnServerDisconnectEvent;
    public event Action<Peer>? OnServerReadyEvent;
    public event Action? OnClientConnectEvent;
    public event Action? OnClientDisconnectEvent;

    /// <summary>Why the client could not connect or lost its connection; null when it was closed on purpose.</summary>
    public DisconnectReason? Error { get; private set; }

    /// <summary>Without a port the transport's own one is taken.</summary>
    /// <exception cref="ArgumentException">The address is invalid.</exception>
    public void StartClient(string serverAddress, int? serverPort)
    {
        if (serverPort is < 1 or > ushort.MaxValue)
            throw new ArgumentException($"'{serverAddress}:{serverPort}' is no address of a server: a port is a number from 1 to {ushort.MaxValue}.", nameof(serverPort));
        var address = new UriBuilder { Scheme = TransportScheme, Host = serverAddress, Port = serverPort ?? Transport.Port }.ToString();
        Transport.Key = ClientKey.For(address, World.Saved);
        StartClient(Uri.TryCreate(address, UriKind.Absolute, out var server) && server.Host != ""
            ? server
            : throw new ArgumentException($"'{address}' is no address of a server.", nameof(serverAddress)));
    }

    public void StartServer(int? port)
    {
        if (port is { } chosen)
            Transport.Port = chosen;
        StartServer();
    }

    /// <summary>Puts a new authenticator into the slot; call it before a start.</summary>
    public T ReplaceAuthenticator<T>() where T : Authenticator, new()
    {
        var replacement = SceneObject.Add<T>();
        Authenticator.Destroy();
        Authenticator = replacement;
        return replacement;
    }

    protected override void OnStartServer()
    {
        OnStartServerEvent?.Invoke();
        World.Log.Info($"OnStartServer {World.Device.ApplicationVersion}");
        base.OnStartServer();
    }

    protected override void OnStopServer()
    {
        OnStopServerEvent?.Invoke();
        World.Log.Info("OnStopServer");
        base.OnStopServer();
    }

    protected override void OnServerConnect(Peer peer)
    {
        OnServerConnectEvent?.Invoke(peer);
        World.Log.Info("OnServerConnect");
        base.OnServerConnect(peer);
    }

    /// <summary>The player's unit stays; the subscribers decide what happens to it.</summary>
    protected override void OnServerDisconnect(Peer peer)
    {
        OnServerDisconnectEvent?.Invoke(peer);
        World.Log.Info("OnServerDisconnect");
    }

    protected override void OnServerReady(Peer peer)
    {
        OnServerReadyEvent?.Invoke(peer);
        World.Log.Info("OnServerReady");
        base.OnServerReady(peer);
    }

    protected override void OnClientConnect()
    {
        OnClientConnectEvent?.Invoke();
        World.Log.Info("OnClientConnect");
        base.OnClientConnect();
    }

    protected override void OnClientDisconnect()
    {
        OnClientDisconnectEvent?.Invoke();
        World.Log.Info("OnClientDisconnect");
        base.OnClientDisconnect();
    }

    protected override void OnClientError(DisconnectReason error, string reason)
    {
        Error = error;
        World.Log.Info($"OnClientError An error occured '{error}' reason '{reason}'");
    }

    protected override void OnClientNotReady() => World.Log.Info("OnClientNotReady");

    protected override void OnStartClient() => World.Log.Info("OnStartClient");
}
