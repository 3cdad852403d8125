using Engine.Network;

namespace Engine;

/// <summary>
/// The network of a world, with its server and its client. A host is both at once, and its client uses the server's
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

    /// <summary>
    /// How values of each type are written. Both sides need the same codecs, so add them once when the program starts.
    /// </summary>
    public Codecs Codecs { get; }

    /// <summary>
    /// Identifiers that must be the same on both sides, in addition to the program. A client with others is refused.
    /// This is called at each start; the order doesn't matter.
    /// </summary>
    public Func<IEnumerable<string>> Names { get; set; } = () => [];

    /// <summary>
    /// The seconds between two transmissions of changed state; 0 to send in every tick. Calls are preceded by all
    /// changes, whatever the interval.
    /// </summary>
    public float StateInterval { get; set; } = 0.03f;

    /// <summary>
    /// The seconds between two transmissions of an object's continuously changing values. Calls don't cause any.
    /// </summary>
    public float FlowInterval { get; set; } = 0.1f;

    internal IDatagramNet Net { get; }

    /// <summary>The manager that has started the network, while it is active.</summary>
    internal NetManager? Manager { get; private set; }

    /// <summary>The writer for all frames. Only one frame is written at a time.</summary>
    internal NetWriter Frame { get; }

    internal LocalPost ToServer { get; }

    internal LocalPost ToClient { get; }

    /// <summary>The networked objects of all loaded scenes, in the order of the scenes.</summary>
    internal IReadOnlyList<NetObject> SceneObjects => _sceneObjects;

    internal NetObject? Find(uint netId) => (ServerActive ? Server.Objects : Client.Objects)[netId];

    /// <summary>The id that represents an object in messages.</summary>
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

        // A hook of the server may have stopped everything, or only the client.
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
    /// Stops the server and the client, or only a host's client, before it returns. Hooks can call it again, which does
    /// nothing.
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
            Server.DisconnectOwnClient();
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

    /// <summary>Reads everything that has arrived, at the beginning of a tick.</summary>
    internal void Receive()
    {
        if (Manager is null)
            return;
        // The host's own client is connected first, so that it receives its welcome in the same tick.
        if (ServerActive)
            Server.ConnectOwnClient();
        // Both at once, so that the other side receives in the next tick what one side sends now.
        ToServer.Collect();
        ToClient.Collect();
        var sentAway = Server.LocalPeer is { IsLeaving: true } own ? own : null;
        if (ServerActive)
            Server.Receive();
        if (ClientActive)
            Client.Receive();
        // The host's own client is only ended here. Like every other one, it first reads what was sent before.
        if (sentAway is not null && Server.LocalPeer == sentAway)
            Stop(clientOnly: true);
    }

    /// <summary>Sends everything, at the end of a tick before drawing.</summary>
    internal void Send()
    {
        if (ServerActive)
            Server.Send();
        if (ClientActive)
            Client.Send();
    }

    /// <summary>Begins a call and returns the writer for its arguments; null if there is no receiver.</summary>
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

    /// <summary>Reads which method is called, on which component. False if the object no longer exists.</summary>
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

    /// <summary>Numbers the networked objects of a scene that has just been created. The other side does the same.</summary>
    internal void AddSceneObjects(string scene, ReadOnlySpan<SceneObject> roots)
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

    /// <summary>Unspawns all objects in a tree that is being removed, before its own hooks run.</summary>
    internal void UnspawnTree(SceneObject tree)
    {
        if (Manager is null || Server.Objects.Count + Client.Objects.Count == 0)
            return;
        foreach (var component in tree.ComponentList)
        {
            if (component is NetObject { IsSpawned: true } o)
            {
                Unspawn(o);
                break;
            }
        }

        for (var i = 0; i < tree.ChildList.Count; i++)
            UnspawnTree(tree.ChildList[i]);
    }

    internal void Unspawn(NetObject o)
    {
        if (!o.IsSpawned)
            return;
        if (ServerActive)
            Server.Unspawn(o);
        else
            Client.Forget(o);
    }

    /// <summary>Runs a hook. An exception is logged, and everything else continues.</summary>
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

    /// <summary>On a client, the objects of the scene don't start before the server has spawned them.</summary>
    private void HoldSceneObjects()
    {
        foreach (var o in _sceneObjects)
        {
            if (o.Exists())
                o.SceneObject.HoldLoop();
        }
    }
}
