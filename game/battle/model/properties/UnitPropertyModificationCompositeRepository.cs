/*
 * Joins several repositories into one read-only view and stores no modifications itself. Reading
 * goes through the sources in their given order, and subscribing to an event subscribes the
 * handler to each source. A handler is not told which source raised the event, so after Cleared it
 * has to read again what the others still hold.
 */
namespace Vortane.Meta.Features.Inventory.Hero.Service.Properties.Repository;

/// <summary>Several sources as one. The modifications of an earlier source come before those of a later one.</summary>
public sealed class UnitPropertyModificationCompositeRepository(params IReadOnlyList<IReadOnlyUnitPropertyModificationRepository> repositories)
    : IReadOnlyUnitPropertyModificationRepository
{
    public event Action<UnitPropertyModification> Applied
    {
        add => repositories.ForEach(repository => repository.Applied += value);
        // Walks the same list as adding did, so a handler leaves each source it was attached to.
        remove => repositories.ForEach(repository => repository.Applied -= value);
    }

    public event Action<UnitPropertyModification> Cancelled
    {
        add => repositories.ForEach(repository => repository.Cancelled += value);
        remove => repositories.ForEach(repository => repository.Cancelled -= value);
    }

    public event Action<UnitProperty> ClearedProperty
    {
        add => repositories.ForEach(repository => repository.ClearedProperty += value);
        remove => repositories.ForEach(repository => repository.ClearedProperty -= value);
    }

    public event Action Cleared
    {
        add => repositories.ForEach(repository => repository.Cleared += value);
        remove => repositories.ForEach(repository => repository.Cleared -= value);
    }

    /// <summary>
    /// A property changed by two sources is listed once, so a listener recalculates it once.
    /// </summary>
    public IEnumerable<UnitProperty> Properties => repositories.SelectMany(repository => repository.Properties).Distinct();

    /// <summary>
    /// The order decides the result: Set 100 from the first source and Add 10 from the second give
    /// 110, while the reverse order gives 100.
    /// </summary>
    public IEnumerable<UnitPropertyModification> GetModifications(UnitProperty property) =>
        repositories.SelectMany(repository => repository.GetModifications(property));
}
