using System.Runtime.CompilerServices;
using Engine.Network;

namespace Engine;

/// <summary>
/// A component that exists on all peers. The server writes its <see cref="SyncVar{T}"/> and synced collections; calls
/// of methods marked with <see cref="CommandAttribute"/> or <see cref="ClientCallAttribute"/> are sent over the
/// network. It belongs to the nearest <see cref="NetObject"/> at or above its object.
/// </summary>
/// <example><code>
/// public sealed class Bell : NetComponent
/// {
///     private readonly SyncVar&lt;int&gt; _strokes;
///
///     public Bell() => _strokes = new((old, now) => Show(now));
///
///     [Command] public void Pull()                  // called by the owner, runs on the server
///     {
///         if (Relay()) return;
///         _strokes.Value++;
///         Ring(0.5f);
///     }
///
///     [ClientCall] public void Ring(float loudness) // called by the server, runs on all clients
///     {
///         if (Relay(loudness)) return;
///         Play(loudness);
///     }
/// }
/// </code></example>
public abstract class NetComponent : SceneComponent
{
    /// <summary>The call that has arrived and is being executed, until it reaches its Relay.</summary>
    internal NetCall? Arriving;

    private SyncField[] _variables = [];
    private SyncField[] _collections = [];
    private ulong _changedVariables;
    private ulong _flowingVariables;
    private ulong _changedCollections;
    private NetObject? _object;
    private int _index;

    /// <summary>The networked object to which this component belongs.</summary>
    public NetObject NetObject => _object ?? SceneObject.GetAbove<NetObject>(inactive: true)
        ?? throw new InvalidOperationException($"{this} needs a {nameof(NetObject)} on its object or above.");

    public uint NetId => NetObject.NetId;

    /// <inheritdoc cref="NetObject.IsServer"/>
    public bool IsServer => _object is { IsServer: true };

    /// <inheritdoc cref="NetObject.IsClient"/>
    public bool IsClient => _object is { IsClient: true };

    public bool IsServerOnly => _object is { IsServer: true, IsClient: false };

    public bool IsClientOnly => _object is { IsServer: false, IsClient: true };

    /// <inheritdoc cref="NetObject.IsOwner"/>
    public bool IsOwner => _object is { IsOwner: true };

    /// <inheritdoc cref="NetObject.IsLocalPlayer"/>
    public bool IsLocalPlayer => _object is { IsLocalPlayer: true };

    internal NetPlan Plan { get; private set; } = null!;

    /// <summary>Called on the server, within the call that spawns the object.</summary>
    protected virtual void WhenServerStarts() { }

    /// <summary>Called on the server, within the call that removes the object from the clients.</summary>
    protected virtual void WhenServerStops() { }

    /// <summary>
    /// Called on the server when a client that joins later has been sent the object with its state. Client calls that
    /// are made here only reach that client: repeat those whose effect still lasts.
    /// </summary>
    protected virtual void WhenClientJoins() { }

    /// <summary>
    /// Called on a client when the object exists there with its full state; on a host after
    /// <see cref="WhenServerStarts"/>.
    /// </summary>
    protected virtual void WhenClientStarts() { }

    /// <summary>Called on a client before the object is removed; on a host before <see cref="WhenServerStops"/>.</summary>
    protected virtual void WhenClientStops() { }

    /// <summary>
    /// Called on a client after changes of this component have arrived, when everything that was sent with them has
    /// been read, too.
    /// </summary>
    protected virtual void WhenChangesAreRead() { }

    /// <summary>
    /// On the server: sends the object's current state now, even if it changes again immediately. Otherwise clients
    /// would only get the last value before the server sends.
    /// </summary>
    protected void SendChangesNow()
    {
        if (_object is { IsServer: true, HasChanges: true })
            World.Network.Server.SendChangesNow();
    }

    /// <summary>
    /// Call this at the beginning of an operation for servers only. Elsewhere it returns false and logs a warning with
    /// the operation's name.
    /// </summary>
    protected bool CheckServer([CallerMemberName] string operation = "") =>
        SideGuards.CheckServer(this, operation);

    /// <summary>
    /// Call this at the beginning of an operation for clients only. Elsewhere it returns false and logs a warning with
    /// the operation's name.
    /// </summary>
    protected bool CheckClient([CallerMemberName] string operation = "") =>
        SideGuards.CheckClient(this, operation);

    /// <summary>
    /// Call this at the beginning of a marked method, with all its arguments. If it returns true, the method was called
    /// on this side, and the call has been sent or dropped: return. If it returns false, the call has arrived here:
    /// execute it.
    /// </summary>
    protected bool Relay(RelayEnd end = default, [CallerMemberName] string method = "") =>
        IsCalled(method, out var call) && call.Send();

    /// <inheritdoc cref="Relay(RelayEnd, string)"/>
    protected bool Relay<T1>(T1 first, RelayEnd end = default, [CallerMemberName] string method = "") =>
        IsCalled(method, out var call) && call.With(first).Send();

    /// <inheritdoc cref="Relay(RelayEnd, string)"/>
    protected bool Relay<T1, T2>(T1 first, T2 second, RelayEnd end = default, [CallerMemberName] string method = "") =>
        IsCalled(method, out var call) && call.With(first).With(second).Send();

    /// <inheritdoc cref="Relay(RelayEnd, string)"/>
    protected bool Relay<T1, T2, T3>(T1 first, T2 second, T3 third, RelayEnd end = default, [CallerMemberName] string method = "") =>
        IsCalled(method, out var call) && call.With(first).With(second).With(third).Send();

    /// <inheritdoc cref="Relay(RelayEnd, string)"/>
    protected bool Relay<T1, T2, T3, T4>(T1 first, T2 second, T3 third, T4 fourth, RelayEnd end = default, [CallerMemberName] string method = "") =>
        IsCalled(method, out var call) && call.With(first).With(second).With(third).With(fourth).Send();

    internal override void WhenAttached()
    {
        Plan = NetPlan.Of(GetType());
        _variables = Plan.BindVariables(this);
        _collections = Plan.BindCollections(this);
    }

    internal void Join(NetObject owner, int index)
    {
        _object = owner;
        _index = index;
    }

    internal void NoteVariable(ulong bit, bool flows)
    {
        if (flows && _object?.NoteFlow(_index) == true)
            _flowingVariables |= bit;
        else if (!flows && _object?.NoteChange(_index) == true)
            _changedVariables |= bit;
    }

    /// <summary>True if the change itself has to be stored, because there are clients that need it.</summary>
    internal bool NoteCollection(ulong bit)
    {
        if (_object?.NoteChange(_index) != true)
            return false;
        _changedCollections |= bit;
        return true;
    }

    internal void WriteAll(NetWriter writer)
    {
        foreach (var collection in _collections)
            collection.WriteAll(writer);
        foreach (var variable in _variables)
            variable.WriteAll(writer);
    }

    internal void ReadAll(NetReader reader)
    {
        foreach (var collection in _collections)
            collection.ReadAll(reader);
        foreach (var variable in _variables)
            variable.ReadAll(reader);
    }

    internal void WriteChanges(NetWriter writer)
    {
        _changedVariables |= _flowingVariables;
        if (_collections.Length > 0)
            writer.WriteVarULong(_changedCollections);
        foreach (var collection in _collections)
        {
            if ((_changedCollections & collection.Bit) != 0)
                collection.WriteChange(writer);
        }

        // Each class writes the same mask for its own variables. Variables with the same bit are sent together.
        var i = 0;
        foreach (var end in Plan.Levels)
        {
            writer.WriteVarULong(_changedVariables);
            for (; i < end; i++)
            {
                if ((_changedVariables & _variables[i].Bit) != 0)
                    _variables[i].WriteChange(writer);
            }
        }
    }

    internal void ReadChanges(NetReader reader)
    {
        var changed = _collections.Length > 0 ? reader.ReadVarULong() : 0;
        foreach (var collection in _collections)
        {
            if ((changed & collection.Bit) != 0)
                collection.ReadChange(reader);
        }

        var i = 0;
        foreach (var end in Plan.Levels)
        {
            changed = reader.ReadVarULong();
            for (; i < end; i++)
            {
                if ((changed & _variables[i].Bit) != 0)
                    _variables[i].ReadChange(reader);
            }
        }
    }

    internal void ForgetChanges()
    {
        if (_changedCollections != 0)
        {
            foreach (var collection in _collections)
                collection.ForgetChange();
        }

        _changedCollections = _changedVariables = _flowingVariables = 0;
    }

    /// <summary>Runs a network hook. An exception is logged, and everything else continues.</summary>
    internal void Run(NetHook hook)
    {
        try
        {
            switch (hook)
            {
                case NetHook.ServerStarts: WhenServerStarts(); break;
                case NetHook.ServerStops: WhenServerStops(); break;
                case NetHook.ClientJoins: WhenClientJoins(); break;
                case NetHook.ClientStarts: WhenClientStarts(); break;
                case NetHook.ClientStops: WhenClientStops(); break;
                case NetHook.ChangesRead: WhenChangesAreRead(); break;
            }
        }
        catch (Exception failure)
        {
            World.Log.Exception(failure, $"{this}.{hook}");
        }
    }

    private bool IsCalled(string method, out OutgoingCall outgoing)
    {
        var call = Plan.Call(method);
        if (Arriving == call)
        {
            // All further calls from within the method are new ones, even calls of the method itself.
            Arriving = null;
            outgoing = default;
            return false;
        }

        outgoing = new OutgoingCall(call, this, World.Network.BeginCall(_object, _index, call));
        return true;
    }
}
