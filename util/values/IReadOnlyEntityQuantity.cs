/*
 * Lets callers read and enumerate an entity's amount, without a setter.
 */
namespace Corestone.Runtime;

public interface IReadOnlyEntityQuantity<TEntity> : IEnumerable<TEntity>
{
    TEntity Entity { get; }

    int Quantity { get; }
}
