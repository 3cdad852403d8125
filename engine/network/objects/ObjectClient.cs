/*
 * Turns the object frames of a server into spawned objects, keeps them up to date and takes them
 * back. Read collects spawns in a batch; CreateBatch makes the objects in a first pass, then reads
 * their states and starts them in a second. Between BatchBegins and BatchEnds the batch only
 * grows, while outside each spawn is handled at once. An object leaves through Remove, which also
 * takes it out of the game, or through Forget, which doesn't; both end in Drop. Hooks and handlers
 * can stop the client midway, so its state is checked again after them.
 */
namespace Engine.Network;

/// <summary>A client's copies of the objects that its server has spawned.</summary>
internal sealed class ObjectClient(WorldNetwork network, World world)
{
    private readonly Dictionary<uint, Source> _sources = [];
    private readonly NetWriter _batch = new(network.Codecs);
    private readonly NetReader _reader = new(network.Codecs);
    /// <summary>
    /// The objects of the current batch, each with the id of this spawn and the place in _reader
    /// where its state begins.
    /// </summary>
    private readonly List<(NetObject Object, uint NetId, NetReader.Mark State)> _created = [];
    private bool _isInBatch;

    public NetObjects Spawned { get; } = new();

    public NetObject? Player { get; private set; }

    public void Register(NetObject template, Func<SpawnMessage, SceneObject>? spawn, Action<SceneObject>? unspawn)
    {
        if (template.AssetId == 0)
            throw new InvalidOperationException($"{template} has no asset id, so no spawn would find it. Templates of the content folder have one; give one to a template that code has made.");
        // A later registration for the same asset id replaces the earlier one.
        _sources[template.AssetId] = new Source(template, spawn, unspawn);
    }

    public void Unregister(NetObject template) => _sources.Remove(template.AssetId);

    public void Read(FrameKind kind, NetReader reader)
    {
        if (kind == FrameKind.Spawn)
        {
            network.Client.Keep((ushort)kind, reader, _batch);
            if (!_isInBatch)
                CreateBatch();
        }
        else if (kind == FrameKind.BatchBegins)
        {
            _isInBatch = true;
        }
        else if (kind == FrameKind.BatchEnds)
        {
            _isInBatch = false;
            CreateBatch();
            SwitchOffWhatIsMissing();
        }
        else if (kind == FrameKind.State)
        {
            while (reader.BytesLeft > 0)
            {
                var rest = reader.BeginPart();
                if (Spawned[reader.ReadVarUInt()] is { } changed)
                    ReadChanges(changed, reader);
                // Set even if the object is unknown or its changes couldn't be read, so that the
                // next part starts in the right place.
                reader.Position = rest;
            }
        }
        else if (Spawned[reader.ReadVarUInt()] is { } o)
        {
            if (kind == FrameKind.Ownership)
                SetFlags(o, (SpawnFlags)reader.ReadByte());
            else if (kind == FrameKind.Unspawn)
                Remove(o);
        }
    }

    /// <summary>Call this when the game itself destroys the object. Later messages about it are ignored.</summary>
    public void Forget(NetObject o)
    {
        if (!o.IsSpawned || o.IsEnding)
            return;
        // Set before the hooks run, so that a hook that destroys the object gets no further than
        // the check above.
        o.IsEnding = true;
        o.StopClient();
        Drop(o);
    }

    public void Stop()
    {
        _isInBatch = false;
        _batch.Clear();
        // ByAge gives a copy, which is needed because the loop takes objects out of Spawned.
        // Copies of templates are destroyed or go to their handler; objects of the scene only end
        // their spawn and stay switched on.
        foreach (var o in Spawned.ByAge())
        {
            if (o.Place is null)
                Remove(o);
            else
                Forget(o);
        }
    }

    /// <summary>Creates all objects before the first state is read, so that references between them are found.</summary>
    private void CreateBatch()
    {
        _reader.Load(_batch.Written);
        _batch.Clear();
        while (network.ClientActive && _reader.NextFrame(NetClient.LargestFrame, out _))
        {
            try
            {
                var o = Create(_reader);
                // The id is stored apart from the object: if the spawns 5 and 6 got the same copy,
                // it now has the id 6, and the entry with 5 is skipped below.
                _created.Add((o, o.NetId, _reader.Position));
            }
            catch (Exception failure)
            {
                world.Log.Exception(failure, "An object of the server could not be made here, so it is left out.");
            }
        }

        foreach (var (o, id, state) in _created)
        {
            // A handler may have returned the same copy twice, and any hook or callback can stop the client.
            if (o.IsNow(id) && ReadState(o, state) && o.IsNow(id))
                o.StartClient();
        }

        _created.Clear();
        // If a handler stopped the client during Create, the new object was not in Spawned yet, so
        // a second stop has to take it back.
        if (!network.ClientActive)
            Stop();
    }

    /// <summary>
    /// Reads the values in the order in which ObjectServer.WriteSpawn writes them, so both have to
    /// change together. The state behind them is left for ReadState.
    /// </summary>
    private NetObject Create(NetReader reader)
    {
        var id = reader.ReadVarUInt();
        var flags = (SpawnFlags)reader.ReadByte();
        ScenePlace? place = null;
        var assetId = 0u;
        if ((flags & SpawnFlags.OfScene) != 0)
            place = new ScenePlace(reader.ReadFixedUInt(), reader.ReadVarUInt());
        else
            assetId = reader.ReadFixedUInt();
        var message = new SpawnMessage(id, assetId, reader.ReadVector3(), reader.ReadQuaternion(), reader.ReadVector3());

        var o = place is { } known ? FindInScene(known) : Provide(message);
        // The old spawn has to end before the new one begins, since Drop finds the entry in
        // Spawned by the object's current id. Remove would destroy or switch off the very object
        // that is needed here.
        if (o.IsSpawned)
            Forget(o);
        o.BeginSpawn(id, isServer: false, isClient: true);
        SetFlags(o, flags);
        o.Transform.SetPose(message.Position, message.Rotation);
        o.Transform.LocalScale = message.LocalScale;
        Spawned.Add(o);
        return o;
    }

    private NetObject FindInScene(ScenePlace place)
    {
        foreach (var o in network.SceneObjects)
        {
            if (o.Place != place || !o.Exists())
                continue;
            // Remove or SwitchOffWhatIsMissing may have switched it off earlier.
            o.SceneObject.Active = true;
            return o;
        }

        throw new InvalidOperationException($"No loaded scene has the networked object {place}. Load the scenes of the server before you accept it.");
    }

    private NetObject Provide(in SpawnMessage message)
    {
        if (!_sources.TryGetValue(message.AssetId, out var source))
            throw new InvalidOperationException($"No template is registered for the asset id {message.AssetId}. Register it before the client gets its player.");
        var provided = source.Spawn is { } spawn ? spawn(message) : world.Container.Copy(source.Template.SceneObject);
        return provided.Get<NetObject>() ?? throw new InvalidOperationException($"{provided.Path} was provided for a spawn, but has no {nameof(NetObject)}.");
    }

    private bool ReadState(NetObject o, NetReader.Mark state)
    {
        try
        {
            _reader.Position = state;
            o.ReadAll(_reader);
            _reader.Finish();
            return true;
        }
        catch (Exception failure)
        {
            world.Log.Exception(failure, $"The state of {o} can't be read, so it is left out.");
            // Taken before Remove, which ends the spawn.
            var isPlayer = o.IsLocalPlayer;
            Remove(o);
            // Nobody can play without his own object, and the server will not send it again.
            if (isPlayer)
                network.Client.Fail(DisconnectReason.OtherVersion, "The player's object has other parts on the server than here.");
            return false;
        }
    }

    /// <summary>
    /// Unlike in ReadState, a failure here leaves the object spawned.
    /// </summary>
    private void ReadChanges(NetObject o, NetReader reader)
    {
        try
        {
            o.ReadChanges(reader);
            reader.Finish();
        }
        catch (Exception failure)
        {
            world.Log.Exception(failure, $"A change of {o} can't be read, so it is left out.");
        }
    }

    private void Remove(NetObject o)
    {
        if (!o.IsSpawned || o.IsEnding)
            return;
        o.IsEnding = true;
        o.StopClient();
        // An object of the scene is only switched off, so that FindInScene can bring it back for a
        // later spawn. For others, the registration at this moment counts: if the template has
        // been unregistered meanwhile, the copy is destroyed.
        if (o.Place is not null)
            o.SceneObject.Active = false;
        else if (_sources.GetValueOrDefault(o.AssetId)?.Unspawn is { } unspawn)
            network.Guard(o, () => unspawn(o.SceneObject));
        else
            o.SceneObject.Destroy();
        Drop(o);
    }

    private void Drop(NetObject o)
    {
        Spawned.Remove(o);
        if (Player == o)
            Player = null;
        o.EndSpawn();
    }

    private void SetFlags(NetObject o, SpawnFlags flags)
    {
        o.IsOwner = (flags & SpawnFlags.Owner) != 0;
        o.IsLocalPlayer = (flags & SpawnFlags.Player) != 0;
        if (o.IsLocalPlayer)
            Player = o;
    }

    /// <summary>Objects of the scene that the server doesn't list were removed there before this client joined.</summary>
    private void SwitchOffWhatIsMissing()
    {
        // After a stop no object is spawned, so everything networked in the scene would look
        // missing and be switched off.
        if (!network.ClientActive)
            return;
        foreach (var o in network.SceneObjects)
        {
            if (!o.IsSpawned && o.Exists())
                o.SceneObject.Active = false;
        }
    }

    /// <summary>
    /// Without Spawn, Provide copies the template; without Unspawn, Remove destroys the copy.
    /// </summary>
    private sealed record Source(NetObject Template, Func<SpawnMessage, SceneObject>? Spawn, Action<SceneObject>? Unspawn);
}
