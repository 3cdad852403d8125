using System.Collections;

namespace Vortane.Core.Battle.Server.Systems.DDA;

/// <summary>The services that adapt to the number of heroes. Each is listed once, in no order.</summary>
public sealed class DdaServiceRepository : IDdaServiceRepository
{
    private readonly HashSet<IDdaService> _services = [];

    public int Count => _services.Count;

    public bool IsReadOnly => false;

    public void Add(IDdaService service) => _services.Add(service);

    public void Remove(IDdaService service) => _services.Remove(service);

    public IEnumerator<IDdaService> GetEnumerator() => _services.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
