namespace Vortane.Core.Network.Shared.KillStreak;

/// <summary>One robot of a streak.</summary>
/// <param name="TimeKill">On the battle's clock.</param>
public readonly record struct KillStreakData(uint NetId, float TimeKill);
