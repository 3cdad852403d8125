using Engine.Network;

namespace Engine;

/// <summary>
/// The root of a networked object. It covers the <see cref="NetComponent"/>s of its whole tree as the tree was when
/// the copy was made; what is added later is not networked. A server that starts spawns the active ones of the loaded
/// scenes; all others come by <see cref="NetServer.Spawn"/>. Id and flags stay readable after the object has been taken
/// back, until it is spawned anew.
/// </summary>
public sealed class NetObject : SceneComponent
{
    [Authored] private uint _assetId;

    private NetComponent[]? _parts;
    private ulong _changed;
    private ulong _flowing;

    // How many parts have started on each side and not stopped since.
    private int _onServer, _onClient;

    /// <summary>Names the object on all peers while it is spawned; never 0 then.</summary>
    public uint NetId { get; private set; }

    /// <summary>Names the template that it was copied from, and finds its spawn handler on the clients. Not 0.</summary>
    public uint AssetId
    {
        get => _assetId;
        set => _assetId = value;
    }

    public bool IsSpawned { get; private set; }

    /// <summary>A server spawned it here. On a host both flags are true.</summary>
    public bool IsServer { get; private set; }

    /// <summary>It is spawned on a client here.</summary>
    public bool IsClient { get; private set; }

    /// <summary>The client of this process may give it commands.</summary>
    public bool IsOwner { get; internal set; }

    /// <summary>It is the player of the client of this process.</summary>
    public bool IsLocalPlayer { get; internal set; }

    /// <summary>On the server: whose commands it takes.</summary>
    public Peer? Owner { get; internal set; }

    /// <summary>Where it stands in its scene's file, by which both sides find it; none for a copy of a template.</summary>
    internal ScenePlace? Place { get; set; }

    /// <summary>The clients know of it, so changes and calls go out at once.</summary>
    internal bool IsAnnounced { get; set; }

    /// <summary>It is being taken back: nothing is sent for it any more.</summary>
    internal bool IsEnding { get; set; }

    /// <summary>It is on its way into its pool: what is written to it from here on is not sent.</summary>
    internal bool IsSilent { get; private set; }

    internal bool HasChanges => _changed != 0;

    /// <summary>When its flowing values may leave again.</summary>
    internal double FlowsAgainAt { get; set; }

    /// <summary>The server has it among those with flowing values to tell.</summary>
    internal bool IsFlowing { get; set; }

    internal NetComponent[] Parts => _parts ??= FindParts();

    /// <summary>The asset id of a template with this address.</summary>
    public static uint AssetIdOf(string address) => NetNames.Hash(address) is not 0 and var id ? id : 1;

    /// <summary>
    /// Tells the clients what has changed so far, and from here on nothing but its end. A pool says so before it resets
    /// the object: the clients would see that, whenever something else is sent before the object is taken back.
    /// </summary>
    public void Silence()
    {
        if (IsServer && IsSpawned && !IsSilent)
            World.Network.Server.TellChanges();
        IsSilent = true;
    }

    /// <summary>Whether it is still spawned under this id, and has not been taken back and spawned anew.</summary>
    internal bool IsNow(uint netId) => IsSpawned && NetId == netId;

    internal void BeginSpawn(uint netId, bool isServer, bool isClient)
    {
        _ = Parts;
        NetId = netId;
        IsServer = isServer;
        IsClient = isClient;
        IsSpawned = true;
        IsAnnounced = IsEnding = IsSilent = IsOwner = IsLocalPlayer = false;
        Owner = null;
    }

    internal void EndSpawn()
    {
        IsSpawned = IsAnnounced = IsEnding = false;
        _changed |= _flowing;
        ForgetChanges();
    }

    internal void StartServer() => Start(NetHook.ServerStarts, ref _onServer);

    internal void StopServer() => Stop(NetHook.ServerStops, ref _onServer);

    /// <summary>Does nothing when it has started already.</summary>
    internal void StartClient() => Start(NetHook.ClientStarts, ref _onClient);

    /// <summary>Does nothing when it has not started.</summary>
    internal void StopClient() => Stop(NetHook.ClientStops, ref _onClient);

    /// <summary>Notes that a part has something to send. False when there is no client to get it.</summary>
    internal bool NoteChange(int part)
    {
        if (!IsWatched)
            return false;
        if (_changed == 0)
            World.Network.Server.NoteChange(this);
        _changed |= 1ul << part;
        return true;
    }

    /// <inheritdoc cref="NoteChange"/>
    internal bool NoteFlow(int part)
    {
        if (!IsWatched)
            return false;
        if (!IsFlowing)
            World.Network.Server.NoteFlow(this);
        _flowing |= 1ul << part;
        return true;
    }

    /// <summary>Lets the flowing values leave with the next changes.</summary>
    internal void ReleaseFlow()
    {
        if (_flowing == 0)
            return;
        if (_changed == 0)
            World.Network.Server.NoteChange(this);
        _changed |= _flowing;
        _flowing = 0;
    }

    internal void WriteAll(NetWriter writer)
    {
        foreach (var part in Parts)
            part.WriteAll(writer);
    }

    internal void ReadAll(NetReader reader)
    {
        foreach (var part in Parts)
            part.ReadAll(reader);
    }

    internal void WriteChanges(NetWriter writer)
    {
        writer.WriteVarULong(_changed);
        for (var left = _changed; left != 0; left &= left - 1)
            Parts[BitOperations.TrailingZeroCount(left)].WriteChanges(writer);
    }

    internal void ReadChanges(NetReader reader)
    {
        var changed = reader.ReadVarULong();
        for (var left = changed; left != 0; left &= left - 1)
            PartAt(BitOperations.TrailingZeroCount(left)).ReadChanges(reader);
        for (var left = changed; left != 0; left &= left - 1)
            Parts[BitOperations.TrailingZeroCount(left)].Run(NetHook.ChangesRead);
    }

    internal void ForgetChanges()
    {
        for (var left = _changed; left != 0; left &= left - 1)
            Parts[BitOperations.TrailingZeroCount(left)].ForgetChanges();
        // What flows went along with the other changes of its part.
        _flowing &= ~_changed;
        _changed = 0;
    }

    private bool IsWatched => IsAnnounced && !IsEnding && !IsSilent && World.Network.Server.HasObservers;

    internal NetComponent PartAt(int index) => (uint)index < (uint)Parts.Length ? Parts[index]
        : throw new BadDataException($"{this} has no networked component {index}.");

    internal override void WhenTreeStands() => _ = Parts;

    protected override void WhenDestroyed() => World.Network.Leaves(this);

    /// <summary>The start of one part may take the whole object back. Then those behind it neither start nor stop.</summary>
    private void Start(NetHook hook, ref int started)
    {
        SceneObject.ReleaseLoop();
        for (var i = 0; i < Parts.Length && started == i; i++)
        {
            started = i + 1;
            Parts[i].Run(hook);
        }
    }

    private void Stop(NetHook hook, ref int started)
    {
        var count = started;
        started = 0;
        for (var i = 0; i < count; i++)
            Parts[i].Run(hook);
    }

    private NetComponent[] FindParts()
    {
        var parts = new List<NetComponent>();
        Collect(SceneObject, parts);
        if (parts.Count > NetPlan.Most)
            throw new InvalidOperationException($"{SceneObject.Path} has {parts.Count} networked components; the most are {NetPlan.Most}.");
        for (var i = 0; i < parts.Count; i++)
            parts[i].Join(this, i);
        return [.. parts];

        void Collect(SceneObject o, List<NetComponent> into)
        {
            if (o != SceneObject && o.Get<NetObject>() is not null)
                return;
            foreach (var component in o.ComponentList)
            {
                if (component is NetComponent part)
                    into.Add(part);
            }

            foreach (var child in o.ChildList)
                Collect(child, into);
        }
    }
}
