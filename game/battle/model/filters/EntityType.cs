namespace Vortane.Core.Battle;

/// <summary>Kinds of objects on the ground, so that zones can refuse some of them.</summary>
[Flags]
public enum EntityType
{
    All = -1,
    Other = 1,
    Trap = 2,
    Totem = 4,
    Mine = 8,
    WaveSpawner = 16,
    LinkSpawner = 32,
    Shield = 64,
    UnitEffectsArea = 128,
    RocketStrike = 256,
    RocketStrikeProjectile = 512,
    ChainLightning = 1024,
}
