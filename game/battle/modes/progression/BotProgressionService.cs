namespace Vortane.Core.Features.BotProgression.Server;

/// <summary>Raises the levels of a battle's robots by its pattern, wave by wave.</summary>
public sealed class BotProgressionService(IPatternBlockApplier blockApplier, World world)
{
    private const string LogTag = "BotProgressionService";

    /// <summary>If it is null, no unit becomes stronger.</summary>
    public BotProgressionPatternConfig? Pattern { get; set; }

    public void ExecutePatternOfWave(int waveIndex)
    {
        if (Pattern?.TryGetBlock(waveIndex, out var block) == true)
            AddPatternBlock(block);
    }

    public void AddPatternBlock(IReadOnlyBotProgressionPatternBlock block)
    {
        blockApplier.Add(block);
        world.Log.Info($"Added pattern block with '{block.Actions.Count}' actions", LogTag);
    }

    public void RemovePatternBlock(IReadOnlyBotProgressionPatternBlock block)
    {
        blockApplier.Remove(block);
        world.Log.Info($"Removed pattern block with '{block.Actions.Count}' actions", LogTag);
    }
}
