namespace Vortane.Core.Battle.Client;

/// <summary>Holds the components that only one kind of unit has on clients, besides those of the common template.</summary>
public sealed class UnitClientModule : ObjectModule<UnitNetwork>;
