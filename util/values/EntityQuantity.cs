using System.Collections;
using Engine;

namespace Corestone.Runtime;

/// <summary>
/// An amount of something, such as a currency. Enumerated, it returns the same entity as often as the amount says. Two
/// of them are only equal if they are the same object.
/// </summary>
public sealed class EntityQuantity<TEntity> : IEntityQuantity<TEntity>, IReadOnlyEntityQuantity<TEntity>
{
    private const int MinQuantity = 1;

    [Authored] private TEntity _entity;
    [Authored] private int _quantity = MinQuantity;

    public EntityQuantity(TEntity entity, int quantity = MinQuantity)
    {
        _entity = entity;
        _quantity = quantity;
    }

    /// <summary>For content, which fills the fields.</summary>
    private EntityQuantity() => _entity = default!;

    public TEntity Entity => _entity;

    /// <summary>All numbers are accepted. With 0 and less, the sequence is empty.</summary>
    public int Quantity
    {
        get => _quantity;
        set => _quantity = value;
    }

    public IEnumerator<TEntity> GetEnumerator()
    {
        for (var i = 0; i < _quantity; i++)
            yield return _entity;
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
