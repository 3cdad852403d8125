namespace Vortane.Core.UI.Cards.Common;

public sealed class UIGenericCardPool(ITemplateInstanceProvider<UIGenericCard> instanceProvider, IPoolConfig config) : ScenePool<UIGenericCard>(instanceProvider, config)
{
    protected override void OnGetting(UIGenericCard poolObject)
    {
        base.OnGetting(poolObject);
        poolObject.Transform.LocalScale = Vector3.One;
    }

    protected override void OnReleasing(UIGenericCard poolObject)
    {
        // The code that used it last may still have an animation running on it.
        poolObject.World.Tweens.KillAll(poolObject.Transform);
        poolObject.Transform.LocalScale = Vector3.One;
        base.OnReleasing(poolObject);
    }
}
