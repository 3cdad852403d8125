namespace Vortane.Core.Battle;

/// <summary>All bonuses of streaks that are still in the battle.</summary>
public sealed class StreakBonusCollection : ObjectBaseCollection<uint, ISharedStreakBonus>;
