namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Finds the target that an event names.</summary>
public sealed class AimTargetNetIdCollection(IReadOnlyObjectCollection<uint, UnitNetwork> unitCollection)
    : BaseAimTargetCollection<uint>(unitCollection);
