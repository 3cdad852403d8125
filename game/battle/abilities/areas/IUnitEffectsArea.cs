namespace Vortane.Core.Battle.Shared;

/// <summary>An area on the ground that gives status effects.</summary>
public interface IUnitEffectsArea : IBattleObject<IUnitEffectsArea>
{
    new IUnitEffectsAreaState State { get; }
}
