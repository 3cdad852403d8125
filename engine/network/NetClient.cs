using Engine.Network;

namespace Engine;

/// <summary>The client side of a world's network: its connection, its messages, and its copies of the server's objects.</summary>
public sealed class NetClient
{
    /// <summary>The largest frame that a server may send, in bytes.</summary>
    internal const int LargestFrame = 128 * 1024;

    /// <summary>The maximum number of bytes from the server that wait to be read. A large battle needs far less.</summary>
    internal const int MostKept = 4 << 20;

    private readonly WorldNetwork _network;
    private readonly World _world;
    private readonly MessageHandlers _handlers = new();
    private readonly NetReader _reader;
    private readonly NetWriter _queued;
    private readonly ObjectClient _objects;
    private NetWriter _waiting;
    private NetWriter _released;
    private KcpClientTransport? _transport;
    private string? _startFailure;
    private bool _isAccepted;
    private bool _isLeaving;

    internal NetClient(WorldNetwork network, World world)
    {
        _network = network;
        _world = world;
        _reader = new NetReader(network.Codecs);
        _queued = new NetWriter(network.Codecs);
        _waiting = new NetWriter(network.Codecs);
        _released = new NetWriter(network.Codecs);
        _objects = new ObjectClient(network, world);
    }

    public bool IsConnected { get; private set; }

    /// <summary>The player of this client, until its removal is complete.</summary>
    public NetObject? Player => _network.ServerActive ? _network.Server.LocalPeer?.Player is { IsSpawned: true } own ? own : null : _objects.Player;

    /// <summary>All spawned objects. On a host, these are the server's.</summary>
    public NetObjects Objects => _network.ServerActive ? _network.Server.Objects : _objects.Spawned;

    /// <summary>The smoothed round-trip time to the server, in seconds; 0 on a host.</summary>
    public float RoundTrip => _transport?.RoundTrip ?? 0;

    /// <summary>Sets the handler for a type of message from the server, until the client stops.</summary>
    /// <param name="beforeAccept">
    /// Whether messages are handled before this client has accepted the server. Others wait until then.
    /// </param>
    public void Handle<T>(Action<T> handler, bool beforeAccept = false) where T : INetMessage =>
        _handlers.Set<T>((_, message) => handler(message), beforeAccept);

    public void Unhandle<T>() where T : INetMessage => _handlers.Remove<T>();

    /// <summary>Sends a message to the server. Without a connection it is dropped.</summary>
    public void Send<T>(T message) where T : INetMessage
    {
        _network.Frame.BeginFrame(NetNames.Message<T>());
        _network.Frame.Write(message);
        Queue(_network.Frame.EndFrame(NetServer.LargestFrame));
    }

    /// <summary>Ends the connection after everything sent so far has left. The hooks run in the next tick.</summary>
    public void Disconnect() => _isLeaving = _network.ClientActive;

    /// <summary>
    /// Sets the handlers that create and remove copies of a template for the objects that the server spawns. The copy
    /// is positioned and gets its state afterwards. Without handlers, the template is copied, and the copy is destroyed
    /// at the end.
    /// </summary>
    public void Register(NetObject template, Func<SpawnMessage, SceneObject>? spawn = null, Action<SceneObject>? unspawn = null) =>
        _objects.Register(template, spawn, unspawn);

    public void Unregister(NetObject template) => _objects.Unregister(template);

    internal void Start(TransportSettings settings, Uri? server)
    {
        if (_network.ServerActive)
            return;
        _transport = new KcpClientTransport(settings, _network.Net);
        if (server is not { Scheme: NetManager.Scheme, Host.Length: > 0 })
        {
            _startFailure = $"'{server}' is no address of a server. One looks like {NetManager.Scheme}://localhost:7777.";
            return;
        }

        try
        {
            _transport.Connect(server.DnsSafeHost, server.Port > 0 ? server.Port : _network.Manager!.Transport.Port, _world.Clock.RealNow);
        }
        catch (IOException failure)
        {
            _startFailure = failure.Message;
        }
    }

    /// <summary>Call this when the connection is established.</summary>
    internal void Connect()
    {
        var manager = _network.Manager!;
        IsConnected = true;
        _isAccepted = !manager.Authenticator.Exists();
        _network.Guard(manager, manager.OnClientConnect);
    }

    internal bool Accept() => _isAccepted = IsConnected;

    internal void Receive()
    {
        if (_isLeaving)
        {
            _network.Stop(clientOnly: true);
            return;
        }

        if (_startFailure is not null)
        {
            Fail(DisconnectReason.UnknownHost, _startFailure);
            return;
        }

        if (_isAccepted && _waiting.Length > 0)
        {
            (_waiting, _released) = (_released, _waiting);
            _waiting.Clear();
            Read(_released.Written);
        }

        if (_network.ServerActive)
            Read(_network.ToClient.Collected);
        else if (_transport is { } transport)
            Receive(transport);
    }

    internal void Send()
    {
        if (_transport is not { } transport)
            return;
        Flush(transport);
        transport.Flush(_world.Clock.RealNow);
    }

    internal void Queue(ReadOnlySpan<byte> frame)
    {
        if (!IsConnected || _isLeaving)
            return;
        if (_network.ServerActive)
        {
            _network.ToServer.Add(frame);
            return;
        }

        if (_queued.Length + frame.Length > KcpConversation.LargestSegment)
            Flush(_transport!);
        _queued.WriteBytes(frame);
    }

    internal bool MaySend(NetObject o, NetCall call)
    {
        if (_network.ClientActive)
            return IsConnected && (o.IsOwner || _network.ServerActive);
        _world.Log.Warning($"{o}: {call} can only be called while a client is active. Nothing was sent.");
        return false;
    }

    /// <summary>
    /// Stores the rest of a frame until it can be read. If a server sends too many of these, the client disconnects.
    /// </summary>
    internal void Keep(ushort identifier, NetReader frame, NetWriter kept)
    {
        _network.Frame.BeginFrame(identifier);
        _network.Frame.WriteBytes(frame.RestOfFrame);
        kept.WriteBytes(_network.Frame.EndFrame(LargestFrame));
        if (kept.Length > MostKept)
            Fail(DisconnectReason.BadData, "The server has sent too many messages that can't be handled yet.");
    }

    /// <summary>Tells the manager why the connection ends, and ends it.</summary>
    internal void Fail(DisconnectReason error, string reason)
    {
        var manager = _network.Manager!;
        _network.Guard(manager, () => manager.OnClientError(error, reason));
        _network.Stop(clientOnly: true);
    }

    /// <summary>Call this when an object is destroyed here without a message from the server.</summary>
    internal void Forget(NetObject o) => _objects.Forget(o);

    /// <summary>Calls the hooks for the end. Until they have run, everything is still active.</summary>
    internal void RunStop()
    {
        var manager = _network.Manager!;
        IsConnected = false;
        _network.Guard(manager, manager.OnClientDisconnect);
        if (manager.Authenticator.OrNull() is { } authenticator)
            _network.Guard(authenticator, authenticator.OnStopClient);
        if (_network.ServerActive)
        {
            foreach (var o in _network.Server.Objects.ByAge())
                o.StopClient();
        }
        else
        {
            _objects.Stop();
        }
    }

    internal void Close()
    {
        if (_transport is not null)
            Flush(_transport);
        _transport?.Stop();
        _transport = null;
        _startFailure = null;
        _isAccepted = _isLeaving = IsConnected = false;
        _handlers.Clear();
        _waiting.Clear();
        _queued.Clear();
        _network.ToClient.Clear();
    }

    private void Receive(KcpClientTransport transport)
    {
        transport.Poll(_world.Clock.RealNow);
        while (_transport == transport && transport.Next(out var happened))
        {
            switch (happened.Kind)
            {
                case TransportEventKind.Connected:
                    Connect();
                    break;
                case TransportEventKind.Message:
                    Read(happened.Message);
                    break;
                case TransportEventKind.Disconnected when happened.Reason == DisconnectReason.Left:
                    _network.Stop(clientOnly: true);
                    break;
                case TransportEventKind.Disconnected:
                    Fail(happened.Reason, Explain(happened.Reason));
                    break;
            }
        }
    }

    private static string Explain(DisconnectReason reason) => reason switch
    {
        DisconnectReason.UnknownHost => "Nobody knows the server's name.",
        DisconnectReason.NoAnswer => "No server answered at the address.",
        DisconnectReason.OtherVersion => "The server runs another version of the program.",
        DisconnectReason.ServerFull => "The server takes no more clients.",
        DisconnectReason.Silence => "Nothing was heard from the server any more.",
        DisconnectReason.TooSlow => "The connection was too slow for what was to be sent.",
        _ => "The server ended the connection.",
    };

    private void Flush(KcpClientTransport transport)
    {
        if (_queued.Length > 0)
            transport.Send(_queued.Written);
        _queued.Clear();
    }

    private void Read(ReadOnlySpan<byte> message)
    {
        _reader.Load(message);
        while (IsConnected)
        {
            try
            {
                if (!_reader.NextFrame(LargestFrame, out var identifier))
                    return;
                // Until this client accepts, frames wait, and all later ones, too, to keep their order.
                if (_isAccepted && _waiting.Length == 0 || _handlers.IsOpenToAll(identifier))
                    Read(identifier);
                else
                    Keep(identifier, _reader, _waiting);
            }
            catch (Exception failure)
            {
                _world.Log.Exception(failure, _reader.IsRead ? "A message of the server could not be handled." : "A frame of the server can't be read. It was skipped.");
            }
        }
    }

    private void Read(ushort identifier)
    {
        switch ((FrameKind)identifier)
        {
            case FrameKind.Call:
                RunCall();
                break;
            case >= FrameKind.Spawn and <= FrameKind.Ownership:
                _objects.Read((FrameKind)identifier, _reader);
                break;
            default:
                _handlers.Handle(identifier, _reader, null);
                break;
        }
    }

    private void RunCall()
    {
        if (!_network.ReadCall(_reader, out var part, out var call))
            return;
        if (call.IsCommand)
            _world.Log.Error($"Command {call.Name} called on client.");
        else
            call.Run(part, _reader);
    }
}
