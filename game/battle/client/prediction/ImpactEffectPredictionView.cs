namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction;

/// <summary>Shows the player a part of what his ability will do, while he aims it.</summary>
public abstract class ImpactEffectPredictionView : SceneComponent
{
    public virtual void Show() => SceneObject.Active = true;

    public virtual void Hide() => SceneObject.Active = false;

    protected override void WhenCreated() => SceneObject.Active = false;
}
