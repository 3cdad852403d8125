namespace Vortane.Core.Features.BotProgression.Shared;

/// <summary>Which units a step of the progression makes stronger.</summary>
public enum LevelUpType
{
    All = 0,
    Specific = 1,
    BotType = 2,
    Random = 3,
}
