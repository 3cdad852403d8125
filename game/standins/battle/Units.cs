using System.Collections;

namespace Vortane.Core;

/// <summary>The battle's units by network identifier.</summary>
public sealed class UnitNetIdCollection : ObjectBaseCollection<uint, UnitNetwork>;

/// <summary>The units that belong to players.</summary>
public sealed class PlayerCollectionDecorator(IObjectCollection<uint, UnitNetwork> units) : IEnumerable<UnitNetwork>, IDisposable
{
    public int Count => units.Count;

    public IEnumerator<UnitNetwork> GetEnumerator() => units.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public void Dispose() { }
}

/// <summary>Where players come into the battle.</summary>
public sealed class PlayersSpawnArea : SceneComponent
{
    [Authored] private float _radius = 2;

    public Vector3 Next()
    {
        var offset = World.Random.InDisc() * _radius;
        return Transform.Position + new Vector3(offset.X, 0, offset.Y);
    }
}
