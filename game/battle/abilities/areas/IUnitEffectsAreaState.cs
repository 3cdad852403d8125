namespace Vortane.Core.Battle.Shared;

/// <summary>Written by the server.</summary>
public interface IUnitEffectsAreaState : IBattleObjectState<IUnitEffectsArea>
{
    UnitEffectsAreaConfig? Config { get; set; }

    /// <summary>Whom it may follow; 0 for nobody.</summary>
    uint HostUnitId { get; set; }
}
