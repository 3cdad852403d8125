namespace Vortane.Core.Battle.Server.Objects.StreakBonus;

/// <summary>What each streak bonus does.</summary>
public sealed class ServerModuleTemplateRepository : ScriptableConfigRepository<StreakBonusConfig, StreakBonusServerModule>;
