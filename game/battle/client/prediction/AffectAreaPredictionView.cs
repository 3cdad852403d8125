namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction.AffectArea;

/// <summary>Marks the area that an effect would reach. Its template defines the shape and the size.</summary>
public class AffectAreaPredictionView : ImpactEffectPredictionView
{
    public virtual void SetData(EffectAffectAreaData data) => Transform.LocalPosition += data.Offset;
}
