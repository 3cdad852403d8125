namespace Vortane.Core.Battle.Server;

/// <summary>
/// Holds the components that only one kind of unit has on the server, besides those of the common template.
/// </summary>
public sealed class UnitServerModule : ObjectModule<UnitNetwork>;
