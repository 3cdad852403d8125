namespace Vortane.Core.Battle.Shared;

/// <summary>Stands for somebody and helps him as long as it does.</summary>
public interface ITotem : IBattleObject<ITotem>, IImpactTarget, IAimTarget, IRotated, IHpAutoLost
{
    ITotemPhysics Physics { get; }

    new TotemView View { get; }

    new ITotemState State { get; }
}
