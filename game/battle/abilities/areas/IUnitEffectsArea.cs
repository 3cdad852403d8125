namespace Vortane.Core.Battle.Shared;

/// <summary>Ground on which units are under effects.</summary>
public interface IUnitEffectsArea : IBattleObject<IUnitEffectsArea>
{
    new IUnitEffectsAreaState State { get; }
}
