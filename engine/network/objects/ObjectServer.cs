namespace Engine.Network;

/// <summary>
/// Synchronises the clients' objects with the server's. Each client gets everything in the order in which it happened
/// on the server. Data for all clients is only written once.
/// </summary>
internal sealed class ObjectServer(NetServer server, WorldNetwork network, World world)
{
    /// <summary>The space for its length and for the identifier of the frame around it.</summary>
    private const int LargestPartHead = 8;

    private readonly List<Peer> _observers = [];
    private readonly List<NetObject> _changed = [];
    private readonly List<NetObject> _flowing = [];
    private readonly NetWriter _part = new(network.Codecs);
    private readonly NetWriter _block = new(network.Codecs);

    // Calls from NetComponent.WhenServerStarts, made before the clients know the object.
    private readonly List<(NetObject Object, int Start, int Length, bool ExceptOwner)> _early = [];
    private readonly NetWriter _earlyBytes = new(network.Codecs);

    /// <summary>While a client that joins is sent the calls that it has missed, all calls go to it alone.</summary>
    private Peer? _latecomer;

    private uint _lastId;
    private double _lastSending;
    private bool _isStopping;

    public bool HasObservers => _observers.Count > 0;

    private bool OwnClientObserves => server.LocalPeer is { IsObserving: true };

    public static void Disown(Peer peer)
    {
        foreach (var o in peer.OwnedList)
            o.Owner = null;
        peer.OwnedList.Clear();
        peer.Player = null;
    }

    public void Spawn(NetObject o, Peer? owner)
    {
        if (!o.Exists())
            throw new InvalidOperationException($"{o} has been destroyed, so it can't be spawned.");
        if (o.IsSpawned)
        {
            if (owner is not null)
                SetOwner(o, owner);
            return;
        }

        if (_isStopping)
        {
            world.Log.Warning($"{o} was not spawned, for the server is taking back all objects.");
            return;
        }

        var id = ++_lastId;
        o.BeginSpawn(id, isServer: true, isClient: network.ClientActive);
        server.Objects.Add(o);
        if ((owner ?? PeerOf(o)) is { } found)
            SetOwner(o, found);
        o.StartServer();
        // A hook may already have unspawned it. Then the clients don't have to know about it.
        if (OwnClientObserves && o.IsNow(id))
            o.StartClient();
        if (o.IsNow(id))
            Announce(o);
        SendEarly(o);
    }

    public void Unspawn(NetObject o)
    {
        if (!o.IsSpawned || o.IsEnding)
            return;
        o.IsEnding = true;
        if (o.IsAnnounced && HasObservers)
        {
            network.Frame.BeginFrame((ushort)FrameKind.Unspawn);
            network.Frame.WriteVarUInt(o.NetId);
            SendToObservers(network.Frame.EndFrame(NetClient.LargestFrame));
        }

        o.StopClient();
        o.StopServer();
        server.Objects.Remove(o);
        o.Owner?.OwnedList.Remove(o);
        if (o.Owner?.Player == o)
            o.Owner.Player = null;
        o.EndSpawn();
    }

    public void SetPlayer(Peer peer, NetObject player)
    {
        // A client can reconnect before its lost connection has ended. When that one ends, it must not take the player
        // with it.
        if (PeerOf(player) is { } before)
            before.Player = null;
        peer.Player = player;
        if (player.IsSpawned)
            SetOwner(player, peer);
        if (peer.IsObserving || peer.IsLeaving)
            return;
        var manager = network.Manager!;
        network.Guard(manager, () => manager.OnServerReady(peer));
        if (peer.IsObserving || peer.IsLeaving)
            return;
        if (peer.IsLocal)
        {
            peer.IsObserving = true;
            foreach (var o in server.Objects.ByAge())
            {
                if (o is { IsSpawned: true, IsAnnounced: true })
                    o.StartClient();
            }
        }
        else
        {
            SendChanges();
            SendAll(peer);
            peer.IsObserving = true;
            _observers.Add(peer);
            RepeatCalls(peer);
        }
    }

    public void StopObserving(Peer peer)
    {
        peer.IsObserving = false;
        _observers.Remove(peer);
    }

    public void NoteChange(NetObject o) => _changed.Add(o);

    public void NoteFlow(NetObject o)
    {
        o.IsFlowing = true;
        _flowing.Add(o);
    }

    public void SendChangesWhenDue()
    {
        // The tolerance is for rounding errors in the sum of many ticks.
        var now = world.Clock.RealNow + 1e-4;
        if (now < _lastSending + network.StateInterval)
            return;
        _lastSending = world.Clock.RealNow;
        ReleaseFlows(now);
        SendChanges();
    }

    /// <summary>Sends all changes so far, so that clients execute a call in the state in which it was made.</summary>
    public void SendChanges()
    {
        if (_changed.Count == 0)
            return;
        _block.Clear();
        foreach (var o in _changed)
        {
            if (o is { IsAnnounced: true, IsEnding: false, HasChanges: true } && HasObservers)
                AddChanges(o);
            o.ForgetChanges();
        }

        _changed.Clear();
        SendBlock();
    }

    /// <summary>Call this before a call is written. False if no client would receive it.</summary>
    public bool PrepareCall(NetObject o, bool exceptOwner)
    {
        if (HasObservers)
            SendChanges();
        return HasObservers || OwnClientObserves && !(exceptOwner && o.IsOwner);
    }

    public void Send(NetObject o, ReadOnlySpan<byte> call, bool exceptOwner)
    {
        if (_latecomer is not null)
        {
            if (!exceptOwner || o.Owner != _latecomer)
                server.Queue(_latecomer, call);
            return;
        }

        if (OwnClientObserves && !(exceptOwner && o.IsOwner))
            server.Queue(server.LocalPeer!, call);
        if (!HasObservers)
            return;
        if (o.IsAnnounced)
        {
            SendToObservers(call, exceptOwner ? o.Owner : null);
            return;
        }

        _early.Add((o, _earlyBytes.Length, call.Length, exceptOwner));
        _earlyBytes.WriteBytes(call);
    }

    /// <summary>
    /// Unspawns all objects. Those of a scene remain there; all others are destroyed now, while the server is still
    /// running.
    /// </summary>
    public void Stop()
    {
        _isStopping = true;
        var objects = server.Objects.ByAge();
        foreach (var o in objects)
            Unspawn(o);
        foreach (var o in objects)
        {
            if (o.Place is null)
                o.SceneObject.Remove();
        }

        _changed.Clear();
        foreach (var o in _flowing)
            o.IsFlowing = false;
        _flowing.Clear();
        _early.Clear();
        _earlyBytes.Clear();
        _lastSending = 0;
        _isStopping = false;
    }

    /// <summary>The first values after a pause are sent at once, later ones at the interval for their object.</summary>
    private void ReleaseFlows(double now)
    {
        var kept = 0;
        for (var i = 0; i < _flowing.Count; i++)
        {
            var o = _flowing[i];
            if (now < o.FlowsAgainAt)
            {
                _flowing[kept++] = o;
                continue;
            }

            o.IsFlowing = false;
            // If this one is late because no tick was due in time, the next one still comes in time.
            o.FlowsAgainAt = (now < o.FlowsAgainAt + network.FlowInterval ? o.FlowsAgainAt : now) + network.FlowInterval;
            o.ReleaseFlow();
        }

        _flowing.RemoveRange(kept, _flowing.Count - kept);
    }

    private Peer? PeerOf(NetObject player)
    {
        foreach (var peer in server.Peers)
        {
            if (peer.Player == player)
                return peer;
        }

        return null;
    }

    private void SetOwner(NetObject o, Peer owner)
    {
        // The client may have left while its player was being created.
        if (!server.Peers.Contains(owner))
            return;
        if (o.Owner != owner)
        {
            o.Owner?.OwnedList.Remove(o);
            o.Owner = owner;
            owner.OwnedList.Add(o);
        }

        o.IsOwner = owner.IsLocal;
        o.IsLocalPlayer = owner.IsLocal && owner.Player == o;
        if (!o.IsAnnounced || owner.IsLocal || !owner.IsObserving)
            return;
        network.Frame.BeginFrame((ushort)FrameKind.Ownership);
        network.Frame.WriteVarUInt(o.NetId);
        network.Frame.WriteByte((byte)FlagsFor(owner, o));
        server.Queue(owner, network.Frame.EndFrame(NetClient.LargestFrame));
    }

    private void Announce(NetObject o)
    {
        if (HasObservers)
        {
            var owner = o.Owner is { IsObserving: true, IsLocal: false } ? o.Owner : null;
            SendToObservers(WriteSpawn(o, SpawnFlags.None), owner);
            if (owner is not null)
                server.Queue(owner, WriteSpawn(o, FlagsFor(owner, o)));
        }

        o.IsAnnounced = true;
    }

    /// <summary>
    /// Sends the calls that were made while the object was starting, now that the clients know it. If it was unspawned
    /// meanwhile, they are dropped.
    /// </summary>
    private void SendEarly(NetObject o)
    {
        for (var i = 0; i < _early.Count; i++)
        {
            var (target, start, length, exceptOwner) = _early[i];
            if (target != o)
                continue;
            if (o.IsAnnounced)
                SendToObservers(_earlyBytes.Written.Slice(start, length), exceptOwner ? o.Owner : null);
            _early.RemoveAt(i--);
        }

        if (_early.Count == 0)
            _earlyBytes.Clear();
    }

    private void SendAll(Peer peer)
    {
        network.Frame.BeginFrame((ushort)FrameKind.BatchBegins);
        server.Queue(peer, network.Frame.EndFrame(NetClient.LargestFrame));
        foreach (var o in server.Objects.ByAge())
        {
            if (o is { IsAnnounced: true, IsEnding: false })
                server.Queue(peer, WriteSpawn(o, FlagsFor(peer, o)));
        }

        network.Frame.BeginFrame((ushort)FrameKind.BatchEnds);
        server.Queue(peer, network.Frame.EndFrame(NetClient.LargestFrame));
    }

    private void RepeatCalls(Peer peer)
    {
        _latecomer = peer;
        foreach (var o in server.Objects.ByAge())
        {
            if (o is { IsAnnounced: true, IsEnding: false })
                o.Run(NetHook.ClientJoins);
        }

        _latecomer = null;
    }

    private static SpawnFlags FlagsFor(Peer peer, NetObject o) =>
        (peer.Player == o ? SpawnFlags.Player : SpawnFlags.None) | (o.Owner == peer ? SpawnFlags.Owner : SpawnFlags.None);

    /// <summary>Empty if writing the object has failed.</summary>
    private ReadOnlySpan<byte> WriteSpawn(NetObject o, SpawnFlags flags)
    {
        var frame = network.Frame;
        var transform = o.Transform;
        frame.BeginFrame((ushort)FrameKind.Spawn);
        frame.WriteVarUInt(o.NetId);
        frame.WriteByte((byte)(o.Place is null ? flags : flags | SpawnFlags.OfScene));
        if (o.Place is { } place)
        {
            frame.WriteFixedUInt(place.Scene);
            frame.WriteVarUInt(place.Number);
        }
        else
        {
            frame.WriteFixedUInt(o.AssetId);
        }

        frame.WriteVector3(transform.Position);
        frame.WriteQuaternion(transform.Rotation);
        frame.WriteVector3(transform.LocalScale);
        try
        {
            o.WriteAll(frame);
            return frame.EndFrame(NetClient.LargestFrame);
        }
        catch (Exception failure)
        {
            world.Log.Exception(failure, $"{o} can't be sent, so the clients do without it.");
            return default;
        }
    }

    private void AddChanges(NetObject o)
    {
        _part.BeginPart();
        _part.WriteVarUInt(o.NetId);
        try
        {
            o.WriteChanges(_part);
            var written = _part.EndFrame(NetClient.LargestFrame - LargestPartHead);
            if (_block.Length + written.Length > KcpConversation.LargestSegment)
                SendBlock();
            _block.WriteBytes(written);
        }
        catch (Exception failure)
        {
            world.Log.Exception(failure, $"A change of {o} can't be sent.");
        }
    }

    /// <summary>
    /// Sends the changes of many objects in one frame. With a header for each object, clients would receive a tenth
    /// more.
    /// </summary>
    private void SendBlock()
    {
        if (_block.Length == 0)
            return;
        network.Frame.BeginFrame((ushort)FrameKind.State);
        network.Frame.WriteBytes(_block.Written);
        _block.Clear();
        SendToObservers(network.Frame.EndFrame(NetClient.LargestFrame));
    }

    private void SendToObservers(ReadOnlySpan<byte> frames, Peer? except = null)
    {
        if (frames.IsEmpty)
            return;
        foreach (var peer in _observers)
        {
            if (peer != except)
                server.Queue(peer, frames);
        }
    }
}
