using System.Runtime.CompilerServices;
using Engine.Network;

namespace Engine;

/// <summary>
/// A component that is the same thing on all peers. Its <see cref="SyncVar{T}"/> and synced collections are written by
/// the server; methods marked <see cref="CommandAttribute"/> and <see cref="ClientCallAttribute"/> go over the wire. It
/// belongs to the nearest <see cref="NetObject"/> above.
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
    /// <summary>The call that runs because it has arrived, until it reaches its Relay.</summary>
    internal NetCall? Arriving;

    private SyncField[] _variables = [];
    private SyncField[] _collections = [];
    private ulong _changedVariables;
    private ulong _flowingVariables;
    private ulong _changedCollections;
    private NetObject? _object;
    private int _index;

    /// <summary>The object that this component is a part of.</summary>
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

    /// <summary>On the server, inside the call that spawns the object.</summary>
    protected virtual void WhenServerStarts() { }

    /// <summary>On the server, inside the call that takes the object back.</summary>
    protected virtual void WhenServerStops() { }

    /// <summary>On a client, when the object stands there with its full state. On a host after the server's start.</summary>
    protected virtual void WhenClientStarts() { }

    /// <summary>On a client, before the object goes. On a host before the server's stop.</summary>
    protected virtual void WhenClientStops() { }

    /// <summary>On a client, when a change of this component has arrived, and everything that left together with it is there too.</summary>
    protected virtual void WhenChangesAreRead() { }

    /// <summary>
    /// On the server: sends what the object has been up to here, though the next value follows at once. Otherwise the
    /// clients would see only what it is when the server sends.
    /// </summary>
    protected void TellChanges()
    {
        if (_object is { IsServer: true, HasChanges: true })
            World.Network.Server.TellChanges();
    }

    /// <summary>Begins an operation that only a server does: elsewhere false, and a warning that names it.</summary>
    protected bool CheckServer([CallerMemberName] string operation = "") =>
        SideGuards.CheckServer(this, operation);

    /// <summary>Begins an operation that only a client does: elsewhere false, and a warning that names it.</summary>
    protected bool CheckClient([CallerMemberName] string operation = "") =>
        SideGuards.CheckClient(this, operation);

    /// <summary>
    /// Begins a marked method, with all its parameters. True: it was called here, and has been sent or dropped;
    /// nothing is left to do. False: it has arrived, and its work follows.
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

    /// <summary>True when the change itself has to be kept too, because there are clients to tell.</summary>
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

        // Each class writes the same mask for its own variables; those that share a bit travel together.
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

    /// <summary>Runs a network hook; a failure is logged, and everything else goes on.</summary>
    internal void Run(NetHook hook)
    {
        try
        {
            switch (hook)
            {
                case NetHook.ServerStarts: WhenServerStarts(); break;
                case NetHook.ServerStops: WhenServerStops(); break;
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
            // What the method calls from here on, itself included, is a new call.
            Arriving = null;
            outgoing = default;
            return false;
        }

        outgoing = new OutgoingCall(call, this, World.Network.BeginCall(_object, _index, call));
        return true;
    }
}
