namespace Vortane.Core.Battle.Impact;

/// <summary>The markings of an ability on the ground while a player aims it.</summary>
public readonly record struct ImpactPredictionData<TView>(
    [field: Authored] TView? View,
    [field: Authored] bool VisibleAtExecution)
    where TView : SceneComponent;
