/*
 * Stores modifications by property, in the order in which they were applied, and reports each
 * change through an event. An event is raised after the change, so a handler that reads back sees
 * the new state. A property has an entry only while it has at least one modification, and
 * Properties relies on that.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Repository;

/// <inheritdoc cref="IUnitPropertyModificationRepository"/>
public sealed class UnitPropertyModificationRepository : IUnitPropertyModificationRepository, IReadOnlyUnitPropertyModificationRepository
{
    private readonly Dictionary<UnitProperty, List<UnitPropertyModification>> _modifications = [];

    /// <summary>
    /// The empty delegates let the events be raised without a check for null.
    /// </summary>
    public event Action<UnitPropertyModification> Applied = delegate { };
    public event Action<UnitPropertyModification> Cancelled = delegate { };
    public event Action<UnitProperty> ClearedProperty = delegate { };
    public event Action Cleared = delegate { };

    public IEnumerable<UnitProperty> Properties => _modifications.Keys;

    /// <summary>
    /// Returns the stored list itself, so applying or cancelling on the same property while
    /// enumerating it makes the enumeration throw.
    /// </summary>
    public IEnumerable<UnitPropertyModification> GetModifications(UnitProperty property) =>
        _modifications.TryGetValue(property, out var modifications) ? modifications : [];

    public void Clear()
    {
        _modifications.Clear();
        Cleared();
    }

    public void Clear(UnitProperty property)
    {
        // Raises no event if the property had nothing, unlike the full Clear, which raises Cleared
        // even when empty.
        if (_modifications.Remove(property))
            ClearedProperty(property);
    }

    public void Apply(UnitPropertyModification modification)
    {
        if (!_modifications.TryGetValue(modification.Property, out var modifications))
            _modifications[modification.Property] = modifications = [];
        // Equal modifications are kept side by side and each counts; cancelling takes away one of
        // them.
        modifications.Add(modification);
        Applied(modification);
    }

    public void Cancel(UnitPropertyModification modification)
    {
        // The last equal entry goes, so earlier steps keep their places: Add 5, Multiply 2, Add 5
        // becomes 10, not 5. Without a match nothing happens and no event is raised.
        if (!_modifications.TryGetValue(modification.Property, out var modifications) || modifications.LastIndexOf(modification) is var index && index < 0)
            return;
        modifications.RemoveAt(index);
        if (modifications.Count == 0)
            _modifications.Remove(modification.Property);
        Cancelled(modification);
    }
}
