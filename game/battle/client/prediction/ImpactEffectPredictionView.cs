namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction;

/// <summary>Shows the player a part of what an ability will do, while the player aims it.</summary>
public abstract class ImpactEffectPredictionView : SceneComponent
{
    public virtual void Show() => SceneObject.Active = true;

    public virtual void Hide() => SceneObject.Active = false;

    protected override void WhenCreated() => SceneObject.Active = false;
}
