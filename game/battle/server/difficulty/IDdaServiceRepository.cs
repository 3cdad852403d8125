/*
 * An enumerable collection of difficulty services that callers add to and remove from.
 */
namespace Vortane.Core.Battle.Server.Systems.DDA;

public interface IDdaServiceRepository : IEnumerable<IDdaService>
{
    void Add(IDdaService service);
    void Remove(IDdaService service);
}
