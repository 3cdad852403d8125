namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction;

/// <summary>Marks the area that an ability would reach.</summary>
public class AffectAreaPredictionView : SceneComponent;
