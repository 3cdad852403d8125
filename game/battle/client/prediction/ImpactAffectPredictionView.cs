namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction.ImpactAffect;

/// <summary>Shows what an affect would do.</summary>
public abstract class ImpactAffectPredictionView : ImpactEffectPredictionView
{
    public abstract void SetData(EffectAffectData data);
}
