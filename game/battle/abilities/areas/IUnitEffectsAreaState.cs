namespace Vortane.Core.Battle.Shared;

/// <summary>Written by the server.</summary>
public interface IUnitEffectsAreaState : IBattleObjectState<IUnitEffectsArea>
{
    UnitEffectsAreaConfig? Config { get; set; }

    /// <summary>The network identifier of the unit that it may follow; 0 for none.</summary>
    uint HostUnitId { get; set; }
}
