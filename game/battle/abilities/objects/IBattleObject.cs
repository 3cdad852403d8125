namespace Vortane.Core.Battle.Shared;

/// <summary>What abilities build in a battle: the same on all sides, and kept by a pool between two uses.</summary>
public interface IBattleObject<TSelf> : IPoolObject, IAutoReleased, IEntity, IDestroyable, INetworkIdentifiable, ISceneObject where TSelf : class
{
    IBattleObjectState<TSelf> State { get; }

    /// <summary>By which queries find it; none for what can't be hit.</summary>
    Collider? Hitbox => null;
}
