using Engine.Network;

namespace Engine;

/// <summary>
/// The root of a networked object. It includes all <see cref="NetComponent"/>s that its tree had when it was created;
/// those added later are not networked. When a server starts, it spawns the active objects of the loaded scenes; all
/// others have to be spawned with <see cref="NetServer.Spawn"/>. After the object was unspawned, its id and flags can
/// still be read until it is spawned again.
/// </summary>
public sealed class NetObject : SceneComponent
{
    [Authored] private uint _assetId;

    private NetComponent[]? _parts;
    private ulong _changed;
    private ulong _flowing;

    // The number of parts that have started on each side and not stopped since.
    private int _onServer, _onClient;

    /// <summary>Identifies the object on all peers while it is spawned. Never 0 then.</summary>
    public uint NetId { get; private set; }

    /// <summary>Identifies the template from which it was copied, and its spawn handler on the clients. Never 0.</summary>
    public uint AssetId
    {
        get => _assetId;
        set => _assetId = value;
    }

    public bool IsSpawned { get; private set; }

    /// <summary>Whether a server in this process has spawned it. On a host, this and <see cref="IsClient"/> are true.</summary>
    public bool IsServer { get; private set; }

    /// <summary>Whether it is spawned on a client in this process.</summary>
    public bool IsClient { get; private set; }

    /// <summary>Whether the client in this process may send commands to it.</summary>
    public bool IsOwner { get; internal set; }

    /// <summary>Whether it is the player of the client in this process.</summary>
    public bool IsLocalPlayer { get; internal set; }

    /// <summary>On the server: the client that may send commands to it.</summary>
    public Peer? Owner { get; internal set; }

    /// <summary>Its position in the file of its scene, by which both sides find it; null for a copy of a template.</summary>
    internal ScenePlace? Place { get; set; }

    /// <summary>Whether the clients know it, so that changes and calls are sent at once.</summary>
    internal bool IsAnnounced { get; set; }

    /// <summary>Whether it is being unspawned, so that nothing more is sent for it.</summary>
    internal bool IsEnding { get; set; }

    /// <summary>Whether it is being returned to its pool. From then on, changes are not sent.</summary>
    internal bool IsSilent { get; private set; }

    internal bool HasChanges => _changed != 0;

    /// <summary>The time at which its continuously changing values may be sent again.</summary>
    internal double FlowsAgainAt { get; set; }

    /// <summary>Whether the server has listed it as an object with continuously changing values to send.</summary>
    internal bool IsFlowing { get; set; }

    internal NetComponent[] Parts => _parts ??= FindParts();

    /// <summary>The asset id of a template with this address.</summary>
    public static uint AssetIdOf(string address) => NetNames.Hash(address) is not 0 and var id ? id : 1;

    /// <summary>
    /// Sends all changes so far, and from now on nothing but the end of the object. A pool calls this before it resets
    /// the object, because the clients would otherwise see the reset if anything else is sent before the object is
    /// unspawned.
    /// </summary>
    public void Silence()
    {
        if (IsServer && IsSpawned && !IsSilent)
            World.Network.Server.SendChangesNow();
        IsSilent = true;
    }

    /// <summary>Whether it is still spawned with this id, and not unspawned and spawned again.</summary>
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

    internal void Run(NetHook hook)
    {
        foreach (var part in Parts)
            part.Run(hook);
    }

    /// <summary>Registers that a part has changes to send. False if there is no client to receive them.</summary>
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

    /// <summary>Includes the continuously changing values in the next changes.</summary>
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
        // The continuously changing values of these parts have been sent with their other changes.
        _flowing &= ~_changed;
        _changed = 0;
    }

    private bool IsWatched => IsAnnounced && !IsEnding && !IsSilent && World.Network.Server.HasObservers;

    internal NetComponent PartAt(int index) => (uint)index < (uint)Parts.Length ? Parts[index]
        : throw new BadDataException($"{this} has no networked component {index}.");

    internal override void WhenTreeStands() => _ = Parts;

    protected override void WhenDestroyed() => World.Network.Unspawn(this);

    /// <summary>When one part starts, it can unspawn the whole object. The parts after it then neither start nor stop.</summary>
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
