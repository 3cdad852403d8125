namespace Vortane.Core.Features.BotProgression.Shared;

/// <summary>One step of a progression: so many levels for some of the bots.</summary>
public interface IReadOnlyBotProgressionPatternBlockAction
{
    LevelUpType LevelUpType { get; }

    /// <summary>May be below 0.</summary>
    int LevelsCount { get; }

    IReadOnlyList<UnitConfig> UnitConfigs { get; }
    BattleBotType BotType { get; }
    float Chance { get; }
}
