namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction;

/// <param name="VisibleAtExecution">It stays visible while the ability is cast.</param>
public sealed record EffectPredictionViewData(ImpactEffectPredictionView View, bool VisibleAtExecution);
