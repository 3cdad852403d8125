using System.Collections;
using Engine;

namespace Corestone.Runtime;

/// <summary>
/// So much of one thing, such as an amount of a currency. As a sequence it yields the thing that many times.
/// Two of them are equal only when they are the same object.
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

    /// <summary>Taken as it is given: 0 and less are kept, and yield nothing.</summary>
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
