using Engine.Network;

namespace Engine;

/// <summary>
/// The roles that a world plays in the network. A host is server and client at once: its client uses the server's own
/// objects. A <see cref="NetManager"/> starts and stops them.
/// </summary>
public sealed class WorldNetwork
{
    private readonly World _world;
    private readonly List<NetObject> _sceneObjects = [];
    private bool _isStopping;

    internal WorldNetwork(World world, IDatagramNet net)
    {
        _world = world;
        Net = net;
        Codecs = new Codecs();
        Codecs.Add<NetObject?>((writer, o) => writer.WriteFixedUInt(IdOf(o)), reader => Find(reader.ReadFixedUInt()));
        Frame = new NetWriter(Codecs);
        ToServer = new LocalPost(Codecs);
        ToClient = new LocalPost(Codecs);
        Server = new NetServer(this, world);
        Client = new NetClient(this, world);
    }

    public bool ServerActive { get; private set; }

    public bool ClientActive { get; private set; }

    public bool IsHost => ServerActive && ClientActive;

    public NetServer Server { get; }

    public NetClient Client { get; }

    /// <summary>How each type travels. Both sides need the same, so they are added once at the program's start.</summary>
    public Codecs Codecs { get; }

    /// <summary>
    /// What both sides must have besides the same program, such as the identifiers by which they name things to each
    /// other: a client with other names is refused. Asked for at each start; their order does not matter.
    /// </summary>
    public Func<IEnumerable<string>> Names { get; set; } = () => [];

    /// <summary>Seconds between two sendings of changed state; 0 sends in every tick. Calls take all changes along at once.</summary>
    public float StateInterval { get; set; } = 0.03f;

    /// <summary>Seconds between two sendings of an object's values that change all the time; calls leave them where they are.</summary>
    public float FlowInterval { get; set; } = 0.1f;

    internal IDatagramNet Net { get; }

    /// <summary>The manager that started what runs now.</summary>
    internal NetManager? Manager { get; private set; }

    /// <summary>The one frame that is being written.</summary>
    internal NetWriter Frame { get; }

    internal LocalPost ToServer { get; }

    internal LocalPost ToClient { get; }

    /// <summary>The networked objects of all loaded scenes, in the scenes' order.</summary>
    internal IReadOnlyList<NetObject> SceneObjects => _sceneObjects;

    internal NetObject? Find(uint netId) => (ServerActive ? Server.Objects : Client.Objects)[netId];

    /// <summary>What stands for an object on the wire.</summary>
    internal uint IdOf(NetObject? o)
    {
        if (!o.Exists())
            return 0;
        if (o.IsSpawned)
            return o.NetId;
        _world.Log.Warning($"{o} is not spawned, so it doesn't exist on the other side. Null is sent instead.");
        return 0;
    }

    internal void Start(NetManager manager, bool asServer, bool asClient, Uri? server)
    {
        if (Manager is not null)
            throw new InvalidOperationException($"{Manager} runs a network already. Stop it first.");
        Codecs.IsClosed = true;
        var settings = new TransportSettings
        {
            Protocol = NetTypes.All.Protocol(Codecs, Names()),
            MaxClients = manager.Transport.MaxClients,
            Key = manager.Transport.Key,
            ThisMachineOnly = asServer && manager.Transport.ThisMachineOnly,
        };
        if (asServer)
            OpenPort(manager, settings, isNeeded: !asClient);
        Manager = manager;
        ServerActive = asServer;
        ClientActive = asClient;
        if (asServer)
        {
            Server.Start();
            Guard(manager, manager.OnStartServer);
        }

        // A hook of the server may have stopped it all, or the client alone.
        if (ClientActive && Manager == manager)
        {
            if (!asServer)
                HoldSceneObjects();
            Client.Start(settings, server);
            if (manager.Authenticator.OrNull() is { } authenticator)
                Guard(authenticator, authenticator.OnStartClient);
            Guard(manager, manager.OnStartClient);
        }
    }

    /// <summary>
    /// Ends all that runs, or a host's client alone, and is through when it returns. Hooks of the end may call it
    /// again: that call does nothing.
    /// </summary>
    internal void Stop(bool clientOnly = false)
    {
        if (_isStopping || Manager is null)
            return;
        _isStopping = true;
        var serverGoesOn = ServerActive && clientOnly;
        if (ClientActive)
            Client.RunStop();
        if (serverGoesOn)
            Server.LetOwnClientGo();
        else if (ServerActive)
            Server.RunStop();

        Client.Close();
        ClientActive = false;
        if (!serverGoesOn)
        {
            Server.Close();
            ServerActive = false;
            Manager = null;
        }

        _isStopping = false;
    }

    /// <summary>The first work of a tick: what has arrived.</summary>
    internal void Receive()
    {
        if (Manager is null)
            return;
        // The own client is taken in first, so that its welcome arrives in this very tick.
        if (ServerActive)
            Server.TakeInOwnClient();
        // Both at once, so that what one half sends now reaches the other in the next tick.
        ToServer.Collect();
        ToClient.Collect();
        var sentAway = Server.LocalPeer is { IsLeaving: true } own ? own : null;
        if (ServerActive)
            Server.Receive();
        if (ClientActive)
            Client.Receive();
        // The own client ends only here: like every other it first reads what was sent before.
        if (sentAway is not null && Server.LocalPeer == sentAway)
            Stop(clientOnly: true);
    }

    /// <summary>The last work of a tick before the drawing: what is to leave.</summary>
    internal void Send()
    {
        if (ServerActive)
            Server.Send();
        if (ClientActive)
            Client.Send();
    }

    /// <summary>Begins a call: the writer takes its arguments. None when there is no receiver.</summary>
    internal NetWriter? BeginCall(NetObject? o, int part, NetCall call)
    {
        if (o is not { IsSpawned: true, IsEnding: false, IsSilent: false } || !(call.IsCommand ? Client.MaySend(o, call) : Server.MaySend(o, call)))
            return null;
        Frame.BeginFrame((ushort)FrameKind.Call);
        Frame.WriteVarUInt(o.NetId);
        Frame.WriteVarUInt((uint)part);
        Frame.WriteUShort(call.Identifier);
        return Frame;
    }

    internal void EndCall(NetObject o, NetCall call)
    {
        if (call.IsCommand)
            Client.Queue(Frame.EndFrame(NetServer.LargestFrame));
        else
            Server.Send(o, Frame.EndFrame(NetClient.LargestFrame), call.ExceptOwner);
    }

    /// <summary>Finds out which call has arrived. False when its object has gone meanwhile.</summary>
    internal bool ReadCall(NetReader reader, [NotNullWhen(true)] out NetComponent? part, [NotNullWhen(true)] out NetCall? call)
    {
        part = null;
        call = null;
        if (Find(reader.ReadVarUInt()) is not { IsEnding: false } o)
            return false;
        part = o.PartAt((int)reader.ReadVarUInt());
        var identifier = reader.ReadUShort();
        call = part.Plan.Call(identifier) ?? throw new BadDataException($"{part} has no call {identifier}.");
        return true;
    }

    /// <summary>Numbers the networked objects of a scene that has just been built; the other side does the same.</summary>
    internal void SceneStands(string scene, ReadOnlySpan<SceneObject> roots)
    {
        _sceneObjects.RemoveAll(o => !o.Exists());
        var number = 0u;
        foreach (var root in roots)
        {
            foreach (var o in root.GetAllBelow<NetObject>(inactive: true))
            {
                o.Place = new ScenePlace(NetNames.Hash(scene), number++);
                _sceneObjects.Add(o);
                if (ClientActive && !ServerActive)
                    o.SceneObject.HoldLoop();
            }
        }
    }

    /// <summary>Takes back what is spawned in a tree that is being removed, before its own hooks run.</summary>
    internal void Leaves(SceneObject tree)
    {
        if (Manager is null || Server.Objects.Count + Client.Objects.Count == 0)
            return;
        foreach (var component in tree.ComponentList)
        {
            if (component is NetObject { IsSpawned: true } o)
            {
                Leaves(o);
                break;
            }
        }

        for (var i = 0; i < tree.ChildList.Count; i++)
            Leaves(tree.ChildList[i]);
    }

    internal void Leaves(NetObject o)
    {
        if (!o.IsSpawned)
            return;
        if (ServerActive)
            Server.Unspawn(o);
        else
            Client.Forget(o);
    }

    /// <summary>Runs a hook; a failure is logged, and everything else goes on.</summary>
    internal void Guard(SceneComponent owner, Action hook)
    {
        try
        {
            hook();
        }
        catch (Exception failure)
        {
            _world.Log.Exception(failure, owner.ToString());
        }
    }

    private void OpenPort(NetManager manager, TransportSettings settings, bool isNeeded)
    {
        try
        {
            Server.Open(settings, manager.Transport.Port);
        }
        catch (IOException failure) when (!isNeeded)
        {
            _world.Log.Warning($"{failure.Message} The battle runs without players from other machines.");
        }
    }

    /// <summary>On a client they wait for the server before they begin.</summary>
    private void HoldSceneObjects()
    {
        foreach (var o in _sceneObjects)
        {
            if (o.Exists())
                o.SceneObject.HoldLoop();
        }
    }
}
