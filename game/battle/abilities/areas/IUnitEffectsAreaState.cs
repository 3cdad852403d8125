namespace Vortane.Core.Battle.Shared;

/// <summary>The synced state of an effect area, written by the server.</summary>
public interface IUnitEffectsAreaState : IBattleObjectState<IUnitEffectsArea>
{
    UnitEffectsAreaConfig? Config { get; set; }

    /// <summary>The network identifier of the unit that it may follow; 0 for none.</summary>
    uint HostUnitId { get; set; }
}
