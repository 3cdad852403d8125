namespace Vortane.Core.Battle;

/// <summary>What a streak has dropped.</summary>
public interface ISharedStreakBonus : INetworkIdentifiable, ISceneObject
{
    IReadOnlyStreakBonusState State { get; }
}
