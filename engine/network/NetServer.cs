using Engine.Network;

namespace Engine;

/// <summary>The server side of a world's network: its clients, their messages, and the objects that they see.</summary>
public sealed class NetServer
{
    /// <summary>The largest frame that a client may send, in bytes.</summary>
    internal const int LargestFrame = 16 * 1024;

    private readonly WorldNetwork _network;
    private readonly World _world;
    private readonly MessageHandlers _handlers = new();
    private readonly List<Peer> _peers = [];
    private readonly Dictionary<KcpConnection, Peer> _remote = [];
    private readonly NetReader _reader;
    private readonly ObjectServer _objects;
    private KcpServerTransport? _transport;
    private bool _isOwnClientComing;

    internal NetServer(WorldNetwork network, World world)
    {
        _network = network;
        _world = world;
        _reader = new NetReader(network.Codecs);
        _objects = new ObjectServer(this, network, world);
    }

    /// <summary>All connected clients, including the host's own and those that haven't been accepted or rejected yet.</summary>
    public IReadOnlyList<Peer> Peers => _peers;

    /// <summary>The client of a host in the same process.</summary>
    public Peer? LocalPeer { get; private set; }

    /// <summary>All spawned objects.</summary>
    public NetObjects Objects { get; } = new();

    /// <summary>The port on which the server listens; 0 if there is none.</summary>
    public int Port => _transport?.Port ?? 0;

    internal double Now => _world.Clock.RealNow;

    internal Log Log => _world.Log;

    /// <summary>Whether there are clients on other machines that receive changes.</summary>
    internal bool HasObservers => _objects.HasObservers;

    /// <summary>
    /// Sets the handler for a type of message from the clients. It can be set before the start and is removed by the
    /// stop.
    /// </summary>
    /// <param name="beforeAccept">
    /// Whether clients may send it before they are accepted. With any other message, those clients are disconnected.
    /// </param>
    public void Handle<T>(Action<Peer, T> handler, bool beforeAccept = false) where T : INetMessage =>
        _handlers.Set<T>((sender, message) => handler(sender!, message), beforeAccept);

    public void Unhandle<T>() where T : INetMessage => _handlers.Remove<T>();

    /// <summary>
    /// Creates an object on all clients, with its state after <see cref="NetComponent.WhenServerStarts"/>. If it is
    /// already spawned, only its owner changes.
    /// </summary>
    public void Spawn(NetObject o, Peer? owner = null)
    {
        if (IsActive(nameof(Spawn)))
            _objects.Spawn(o, owner);
    }

    /// <summary>
    /// Removes an object from all clients. On the server it continues to exist, so it can be reused. Does nothing if it
    /// isn't spawned.
    /// </summary>
    public void Unspawn(NetObject o)
    {
        if (IsActive(nameof(Unspawn)))
            _objects.Unspawn(o);
    }

    /// <summary>Removes an object from all clients and destroys it. Does nothing if it isn't spawned.</summary>
    public void Destroy(NetObject o)
    {
        if (!IsActive(nameof(Destroy)) || !o.IsSpawned)
            return;
        _objects.Unspawn(o);
        o.SceneObject.Destroy();
    }

    /// <summary>
    /// Sets the player of a client. After the first call, the client receives the spawned objects. The player can be
    /// spawned before or after this call.
    /// </summary>
    public void SetPlayer(Peer peer, NetObject player)
    {
        if (IsActive(nameof(SetPlayer)) && _peers.Contains(peer))
            _objects.SetPlayer(peer, player);
    }

    internal void Open(TransportSettings settings, int port)
    {
        var transport = new KcpServerTransport(settings, _network.Net);
        transport.Start(port);
        _transport = transport;
    }

    internal void Start()
    {
        _isOwnClientComing = _network.ClientActive;
        foreach (var o in _network.SceneObjects.ToArray())
        {
            if (o.Exists() && o.SceneObject.ActiveInScene)
                _objects.Spawn(o, null);
        }
    }

    /// <summary>Connects the client of a host, in the first tick after the start.</summary>
    internal void ConnectOwnClient()
    {
        if (!_isOwnClientComing)
            return;
        _isOwnClientComing = false;
        LocalPeer = new Peer(this, _network.Codecs, null);
        Connect(LocalPeer);
        if (_network.ClientActive)
            _network.Client.Connect();
    }

    internal void Receive()
    {
        if (_transport is { } transport)
        {
            transport.Poll(_world.Clock.RealNow);
            while (_transport == transport && transport.Next(out var happened))
                HandleEvent(happened);
        }

        if (LocalPeer is not null)
            Read(LocalPeer, _network.ToServer.Collected);
    }

    internal void Send()
    {
        _objects.SendChangesWhenDue();
        if (_transport is not { } transport)
            return;
        foreach (var peer in _peers)
            peer.Flush(transport);
        transport.Flush(_world.Clock.RealNow);
    }

    internal void Send<T>(Peer peer, T message) where T : INetMessage
    {
        _network.Frame.BeginFrame(NetNames.Message<T>());
        _network.Frame.Write(message);
        Queue(peer, _network.Frame.EndFrame(NetClient.LargestFrame));
    }

    /// <summary>Sends a call to all clients that see the object.</summary>
    internal void Send(NetObject o, ReadOnlySpan<byte> call, bool exceptOwner) => _objects.Send(o, call, exceptOwner);

    /// <summary>Drops the frames when the client is leaving.</summary>
    internal void Queue(Peer peer, ReadOnlySpan<byte> frames)
    {
        if (peer.IsLeaving)
            return;
        if (peer.IsLocal)
            _network.ToClient.Add(frames);
        else
            peer.Queue(frames, _transport!);
    }

    internal bool MaySend(NetObject o, NetCall call)
    {
        if (_network.ServerActive)
            return _objects.PrepareCall(o, call.ExceptOwner);
        _world.Log.Warning($"{o}: {call} can only be called while a server is active. Nothing was sent.");
        return false;
    }

    internal void NoteChange(NetObject o) => _objects.NoteChange(o);

    internal void NoteFlow(NetObject o) => _objects.NoteFlow(o);

    internal void SendChangesNow() => _objects.SendChanges();

    internal void Disconnect(Peer peer, DisconnectReason reason)
    {
        if (peer.IsLeaving)
            return;
        if (peer.Connection is { } connection)
        {
            peer.Flush(_transport!);
            _transport!.Disconnect(connection, reason);
        }

        peer.IsLeaving = true;
    }

    /// <summary>Ends the connection to the client of the host.</summary>
    internal void DisconnectOwnClient()
    {
        _isOwnClientComing = false;
        if (LocalPeer is { } peer)
            RemovePeer(peer);
    }

    /// <summary>Calls the hooks for the end. Until they have run, everything is still active.</summary>
    internal void RunStop()
    {
        // Everything sent before the stop is still transmitted.
        Send();
        while (_peers.Count > 0)
            RemovePeer(_peers[^1]);
        _network.Guard(_network.Manager!, _network.Manager!.OnStopServer);
        _objects.Stop();
    }

    internal void Close()
    {
        _transport?.Stop();
        _transport = null;
        _isOwnClientComing = false;
        _handlers.Clear();
        _network.ToServer.Clear();
    }

    private void HandleEvent(in TransportEvent happened)
    {
        var connection = happened.Connection!;
        var peer = _remote.GetValueOrDefault(connection);
        switch (happened.Kind)
        {
            case TransportEventKind.Connected:
                Connect(_remote[connection] = new Peer(this, _network.Codecs, connection));
                break;
            case TransportEventKind.Message when peer is not null:
                // The world's own clock: in simulated time, a slow machine costs nobody the connection.
                var start = _world.Clock.UtcNow;
                Read(peer, happened.Message);
                if (peer.Charge(_world.Clock.UtcNow - start) || peer.IsLeaving)
                    break;
                _world.Log.Warning($"Disconnected {peer}, whose requests held up the others.");
                Disconnect(peer, DisconnectReason.BadData);
                break;
            case TransportEventKind.Disconnected when peer is not null:
                RemovePeer(peer);
                break;
        }
    }

    private void Connect(Peer peer)
    {
        var manager = _network.Manager!;
        _peers.Add(peer);
        _network.Guard(manager, () => manager.OnServerConnect(peer));
        if (peer.IsLeaving)
            return;
        if (manager.Authenticator.OrNull() is { } authenticator)
            _network.Guard(authenticator, () => authenticator.OnServerAuthenticate(peer));
        else
            peer.Accepted = true;
    }

    private void RemovePeer(Peer peer)
    {
        peer.IsLeaving = true;
        peer.LogSkippedErrors();
        _peers.Remove(peer);
        if (peer.Connection is not null)
            _remote.Remove(peer.Connection);
        _objects.StopObserving(peer);
        var manager = _network.Manager!;
        _network.Guard(manager, () => manager.OnServerDisconnect(peer));
        ObjectServer.Disown(peer);
        if (LocalPeer == peer)
            LocalPeer = null;
    }

    private void Read(Peer peer, ReadOnlySpan<byte> message)
    {
        _reader.Load(message);
        try
        {
            while (!peer.IsLeaving && _reader.NextFrame(LargestFrame, out var identifier))
                Read(peer, identifier);
        }
        catch (Exception failure)
        {
            if (peer.IsLocal)
                _world.Log.Exception(failure, "A message of the host's own client can't be read.");
            else
                _world.Log.Warning($"Disconnected {peer}, which has sent unreadable data. {failure.Message}");
            Disconnect(peer, DisconnectReason.BadData);
        }
    }

    private void Read(Peer peer, ushort identifier)
    {
        if (!peer.Accepted && !_handlers.IsOpenToAll(identifier))
            throw new BadDataException($"It sent {identifier} before it was accepted.");
        try
        {
            if (identifier == (ushort)FrameKind.Call)
                RunCommand(peer);
            else
                _handlers.Handle(identifier, _reader, peer);
        }
        catch (Exception failure) when (_reader.IsRead)
        {
            if (peer.MayLogError())
                _world.Log.Exception(failure, $"A request of {peer} failed.");
        }
    }

    private void RunCommand(Peer peer)
    {
        if (!_network.ReadCall(_reader, out var part, out var call))
            return;
        if (call.IsCommand && part.NetObject.Owner == peer)
            call.Run(part, _reader);
        else if (!peer.MayLogError())
            return;
        else if (!call.IsCommand)
            _world.Log.Error($"RPC {call.Name} called on server.");
        else
            _world.Log.Warning($"{part}: {call.Name} was dropped. It came from {peer}, which does not own the object.");
    }

    private bool IsActive(string operation)
    {
        if (!_network.ServerActive)
            _world.Log.Warning($"{operation} only works while a server is active. Nothing was done.");
        return _network.ServerActive;
    }
}
