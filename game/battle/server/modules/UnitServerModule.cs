namespace Vortane.Core.Battle.Server;

/// <summary>What a kind of unit has on the server beside the common template; its parts are the module components on its object.</summary>
public sealed class UnitServerModule : ObjectModule<UnitNetwork>;
