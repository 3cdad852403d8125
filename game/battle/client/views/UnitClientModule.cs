namespace Vortane.Core.Battle.Client;

/// <summary>
/// The parts of a kind of unit on clients that the common template does not have: the module components on its object.
/// </summary>
public sealed class UnitClientModule : ObjectModule<UnitNetwork>;
