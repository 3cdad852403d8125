namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction;

/// <summary>Marks what an ability would make.</summary>
public class ImpactAffectPredictionView : SceneComponent;
