namespace Vortane.Core.Services;

public interface IBonusService
{
    /// <summary>On the server: gives a bonus's effects to its collector, or to all players.</summary>
    void ApplyBonus(StreakBonusConfig config, NetObject collectorIdentity);
}
