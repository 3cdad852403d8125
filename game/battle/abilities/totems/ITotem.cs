namespace Vortane.Core.Battle.Shared;

/// <summary>Helps the unit that it belongs to as long as it stands.</summary>
public interface ITotem : IBattleObject<ITotem>, IImpactTarget, IAimTarget, IRotated, IHpAutoLost
{
    ITotemPhysics Physics { get; }

    new TotemView View { get; }

    new ITotemState State { get; }
}
