namespace Vortane.Core.Battle.Server.Objects.StreakBonus;

/// <summary>What one kind of streak bonus does when it is taken.</summary>
public sealed class StreakBonusServerModule : SceneComponent;
