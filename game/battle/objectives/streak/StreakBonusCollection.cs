namespace Vortane.Core.Battle;

/// <summary>All that streaks have dropped and nobody has removed yet.</summary>
public sealed class StreakBonusCollection : ObjectBaseCollection<uint, ISharedStreakBonus>;
