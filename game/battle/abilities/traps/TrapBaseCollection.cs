/*
 * Lets the trap collections share one base and differ only in their key.
 */
namespace Vortane.Core.Battle.Shared.Capturing;

public abstract class TrapBaseCollection<TKey> : ObjectBaseCollection<TKey, ITrap> where TKey : notnull;
