namespace Vortane.Core.Battle.Client;

/// <summary>The view of each streak bonus.</summary>
public sealed class ClientModuleTemplateRepository : ScriptableConfigRepository<StreakBonusConfig, StreakBonusClientModule>;
