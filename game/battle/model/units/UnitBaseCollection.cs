namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The battle's units by one kind of key.</summary>
public abstract class UnitBaseCollection<TKey> : ObjectBaseCollection<TKey, UnitNetwork> where TKey : notnull;
