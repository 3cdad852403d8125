namespace Vortane.Core.Battle;

/// <summary>Says what an ability brings into the battle. For each type of it somebody is registered who does it.</summary>
public abstract class ImpactAffectSpawnConfig : Asset;
