namespace Vortane.Core.Features.BotProgression.Shared;

/// <summary>Whom a step of the progression lifts.</summary>
public enum LevelUpType
{
    All = 0,
    Specific = 1,
    BotType = 2,
    Random = 3,
}
