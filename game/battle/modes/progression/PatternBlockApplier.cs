/*
 * Keeps a list of blocks and works out a robot's level from it anew at each request, so Add and
 * Remove only affect later calls of GetLevel.
 */
namespace Vortane.Core.Features.BotProgression.Server;

/// <summary>Adds up the levels that all blocks so far give to a new robot.</summary>
public sealed class PatternBlockApplier(World world) : IPatternBlockApplier, IBotLevelProvider
{
    /// <summary>
    /// A block that is added twice counts twice, and Remove takes out one entry.
    /// </summary>
    private readonly List<IReadOnlyBotProgressionPatternBlock> _appliedBlocks = [];

    public void Add(IReadOnlyBotProgressionPatternBlock block) => _appliedBlocks.Add(block);

    public void Remove(IReadOnlyBotProgressionPatternBlock block) => _appliedBlocks.Remove(block);

    public int GetLevel(UnitConfig botConfig)
    {
        var level = 0;
        foreach (var block in _appliedBlocks)
        {
            foreach (var action in block.Actions)
            {
                if (IsFor(action, botConfig))
                    level += action.LevelsCount;
            }
        }

        // Clamped only after the sum, so steps below 0 offset others in any order: 3, -5 and 4
        // give 2, while 3 and -5 give 0.
        return Math.Max(level, 0);
    }

    /// <summary>
    /// Random draws anew for each action and each call, so one config can get different levels; a
    /// chance of 0.25 needs a draw above 0.75.
    /// </summary>
    private bool IsFor(IReadOnlyBotProgressionPatternBlockAction action, UnitConfig botConfig) => action.LevelUpType switch
    {
        LevelUpType.All => true,
        LevelUpType.Specific => action.UnitConfigs.Any(config => config.Id == botConfig.Id),
        LevelUpType.BotType => action.BotType == botConfig.BotType,
        LevelUpType.Random => world.Random.Range(0f, 1f) > 1 - action.Chance,
        _ => false,
    };
}
