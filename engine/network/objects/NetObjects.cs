using System.Collections;

namespace Engine;

/// <summary>The spawned objects of one side by their net ids.</summary>
public sealed class NetObjects : IReadOnlyCollection<NetObject>
{
    private readonly Dictionary<uint, NetObject> _byId = [];

    public int Count => _byId.Count;

    /// <summary>None for 0 and for every id that is not spawned here.</summary>
    public NetObject? this[uint netId] => _byId.GetValueOrDefault(netId);

    public Dictionary<uint, NetObject>.ValueCollection.Enumerator GetEnumerator() => _byId.Values.GetEnumerator();

    IEnumerator<NetObject> IEnumerable<NetObject>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Add(NetObject o) => _byId.Add(o.NetId, o);

    internal void Remove(NetObject o) => _byId.Remove(o.NetId);

    /// <summary>All of them as they are now, in the order of their spawning.</summary>
    internal NetObject[] ByAge()
    {
        var objects = new NetObject[Count];
        _byId.Values.CopyTo(objects, 0);
        Array.Sort(objects, static (a, b) => a.NetId.CompareTo(b.NetId));
        return objects;
    }
}
