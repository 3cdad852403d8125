namespace Vortane.Core.Battle.Shared.Capturing;

/// <summary>Holds a unit until others free it.</summary>
public interface ITrap : IBattleObject<ITrap>, IImpactTarget, IAimTarget, IRotated, IHpAutoLost
{
    ITrapPhysics Physics { get; }

    new TrapView View { get; }

    new ITrapState State { get; }
}
