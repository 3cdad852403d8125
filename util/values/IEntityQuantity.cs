/*
 * Pairs an entity with an amount that callers can change.
 */
namespace Corestone.Runtime;

public interface IEntityQuantity<TEntity> : IEnumerable<TEntity>
{
    TEntity Entity { get; }

    int Quantity { get; set; }
}
