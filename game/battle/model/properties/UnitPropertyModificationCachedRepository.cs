/*
 * Wraps a source of modifications and holds the calculated value of each property, so that
 * GetValue is a lookup. The constructor subscribes to the source: an applied modification goes
 * straight into the cache, while cancelling and clearing replay what the source still holds.
 * Modifications, properties and events pass through from the source, and only the values are its
 * own. Dispose ends the updates.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Repository;

/// <summary>
/// Keeps the values of all sources up to date. A new modification is applied on top of the present value, whatever its
/// source; when one is removed, its property is recalculated in the order of the sources.
/// </summary>
public sealed class UnitPropertyModificationCachedRepository : IReadOnlyUnitPropertyModificationRepository, IReadOnlyUnitPropertyValueRepository, IDisposable
{
    private readonly IReadOnlyUnitPropertyModificationRepository _repository;
    private readonly UnitPropertyValueRepository _cache = new();

    public UnitPropertyModificationCachedRepository(IReadOnlyUnitPropertyModificationRepository repository)
    {
        _repository = repository;
        // The cache subscribes before anyone can reach the source's events through this object.
        // With ordinary events, which call handlers in the order of subscription, those later
        // handlers already see the new value.
        repository.Applied += _cache.Apply;
        repository.Cancelled += OnCancelled;
        repository.ClearedProperty += Recalculate;
        repository.Cleared += OnCleared;
    }

    public event Action<UnitPropertyModification> Applied
    {
        add => _repository.Applied += value;
        remove => _repository.Applied -= value;
    }

    public event Action<UnitPropertyModification> Cancelled
    {
        add => _repository.Cancelled += value;
        remove => _repository.Cancelled -= value;
    }

    public event Action<UnitProperty> ClearedProperty
    {
        add => _repository.ClearedProperty += value;
        remove => _repository.ClearedProperty -= value;
    }

    public event Action Cleared
    {
        add => _repository.Cleared += value;
        remove => _repository.Cleared -= value;
    }

    public IEnumerable<UnitProperty> Properties => _repository.Properties;

    public IReadOnlyDictionary<UnitProperty, float> Values => _cache.Values;

    public IEnumerable<UnitPropertyModification> GetModifications(UnitProperty property) => _repository.GetModifications(property);

    public float GetValue(UnitProperty property) => _cache.GetValue(property);

    /// <summary>Unsubscribes, because some sources outlive the values of one unit.</summary>
    public void Dispose()
    {
        _repository.Applied -= _cache.Apply;
        _repository.Cancelled -= OnCancelled;
        _repository.ClearedProperty -= Recalculate;
        _repository.Cleared -= OnCleared;
    }

    private void OnCancelled(UnitPropertyModification modification) => Recalculate(modification.Property);

    /// <summary>
    /// A composite source raises Cleared when just one of its parts was emptied, so what the others
    /// still hold must be calculated again.
    /// </summary>
    private void OnCleared()
    {
        _cache.Clear();
        foreach (var property in _repository.Properties)
            Recalculate(property);
    }

    /// <summary>
    /// A cancelled step cannot simply be subtracted, because order matters. After Add 10, Multiply
    /// 2 and Add 5 the value is 25; without the Add 10 the replay gives 5, not 15.
    /// </summary>
    private void Recalculate(UnitProperty property)
    {
        // Starts from zero; otherwise the replayed modifications would count twice. If the source
        // has none left, the property stays absent and reads as 0.
        _cache.Clear(property);
        foreach (var modification in _repository.GetModifications(property))
            _cache.Apply(modification);
    }
}
