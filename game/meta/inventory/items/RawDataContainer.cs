/*
 * Carries an object in memory and returns it by a cast, so asking for an incompatible type throws.
 */
namespace Vortane.Meta.Features.Inventory.Common;

/// <summary>Data for the online inventory.</summary>
public sealed class RawDataContainer(object? data) : IInventoryItemEntityDataContainer
{
    private readonly object? _data = data;

    public T? GetAs<T>() => (T?)_data;
}
