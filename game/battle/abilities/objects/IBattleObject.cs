namespace Vortane.Core.Battle.Shared;

/// <summary>An object that an ability creates in a battle: the same on all sides, and pooled between two uses.</summary>
public interface IBattleObject<TSelf> : IPoolObject, IAutoReleased, IEntity, IDestroyable, INetworkIdentifiable, ISceneObject where TSelf : class
{
    IBattleObjectState<TSelf> State { get; }

    /// <summary>The collider by which queries find it; null for objects that can't be hit.</summary>
    Collider? Hitbox => null;
}
