namespace Vortane.Core.Battle;

/// <summary>What an ability spawns in the battle. Each type of config needs a registered spawner.</summary>
public abstract class ImpactAffectSpawnConfig : Asset;
