namespace Vortane.Core.Battle.Server;

/// <summary>
/// The parts of a kind of unit on the server that the common template does not have: the module components on its
/// object.
/// </summary>
public sealed class UnitServerModule : ObjectModule<UnitNetwork>;
