/*
 * Forwards count and enumeration to the given collection, so units added there later show up here
 * too. Disposing leaves that collection alone.
 */
using System.Collections;

namespace Vortane.Core;

/// <summary>The units that belong to players.</summary>
public sealed class PlayerCollectionDecorator(IObjectCollection<uint, UnitNetwork> units) : IEnumerable<UnitNetwork>, IDisposable
{
    public int Count => units.Count;

    public IEnumerator<UnitNetwork> GetEnumerator() => units.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public void Dispose() { }
}
