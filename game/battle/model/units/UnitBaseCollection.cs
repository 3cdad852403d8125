namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The battle's units by one kind of key.</summary>
public abstract class UnitBaseCollection<TKey> : ObjectBaseCollection<TKey, UnitNetwork> where TKey : notnull;

/// <summary>Each unit twice: by its body, and by what bullets meet.</summary>
public sealed class UnitColliderCollection : UnitBaseCollection<Collider>;

public sealed class UnitNetIdCollection : UnitBaseCollection<uint>;
