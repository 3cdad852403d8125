using System.Collections;

namespace Engine;

/// <summary>The spawned objects on one side, by their network ids.</summary>
public sealed class NetObjects : IReadOnlyCollection<NetObject>
{
    private readonly Dictionary<uint, NetObject> _byId = [];

    public int Count => _byId.Count;

    /// <summary>Null for 0 and for ids that are not spawned here.</summary>
    public NetObject? this[uint netId] => _byId.GetValueOrDefault(netId);

    public Dictionary<uint, NetObject>.ValueCollection.Enumerator GetEnumerator() => _byId.Values.GetEnumerator();

    IEnumerator<NetObject> IEnumerable<NetObject>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Add(NetObject o) => _byId.Add(o.NetId, o);

    internal void Remove(NetObject o) => _byId.Remove(o.NetId);

    /// <summary>A copy of the list, in the order in which the objects were spawned.</summary>
    internal NetObject[] ByAge()
    {
        var objects = new NetObject[Count];
        _byId.Values.CopyTo(objects, 0);
        Array.Sort(objects, static (a, b) => a.NetId.CompareTo(b.NetId));
        return objects;
    }
}
