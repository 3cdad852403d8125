namespace Vortane.Core.Battle.Client;

/// <summary>What a kind of unit has on clients beside the common template; its parts are the module components on its object.</summary>
public sealed class UnitClientModule : ObjectModule<UnitNetwork>;
