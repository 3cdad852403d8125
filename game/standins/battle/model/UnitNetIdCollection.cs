namespace Vortane.Core;

/// <summary>The battle's units by network identifier.</summary>
public sealed class UnitNetIdCollection : ObjectBaseCollection<uint, UnitNetwork>;
