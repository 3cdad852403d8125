/*
 * Fixes ITotem as the item, so that subclasses choose just the key.
 */
namespace Vortane.Core.Battle.Shared;

public abstract class TotemBaseCollection<TKey> : ObjectBaseCollection<TKey, ITotem> where TKey : notnull;
