namespace Vortane.Core.Battle.Client;

/// <summary>The look of each streak bonus.</summary>
public sealed class ClientModuleTemplateRepository : ScriptableConfigRepository<StreakBonusConfig, StreakBonusClientModule>;
