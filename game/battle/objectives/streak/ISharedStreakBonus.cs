namespace Vortane.Core.Battle;

/// <summary>A bonus that a streak has dropped.</summary>
public interface ISharedStreakBonus : INetworkIdentifiable, ISceneObject
{
    IReadOnlyStreakBonusState State { get; }
}
