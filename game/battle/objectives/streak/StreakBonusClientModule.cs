namespace Vortane.Core.Battle.Client;

/// <summary>The look of one kind of streak bonus.</summary>
public sealed class StreakBonusClientModule : SceneComponent;
