namespace Vortane.Core.Features.BotProgression.Shared;

/// <summary>How the robots of a mission become stronger from wave to wave.</summary>
public sealed class BotProgressionPatternConfig : Asset, IConfig
{
    public string Id => Name;

    /// <summary>By the index of the wave.</summary>
    [field: Authored] public IReadOnlyList<BotProgressionPatternBlock> Blocks { get; init; } = [];

    public bool TryGetBlock(int index, [NotNullWhen(true)] out IReadOnlyBotProgressionPatternBlock? block)
    {
        block = index >= 0 && index < Blocks.Count ? Blocks[index] : null;
        return block is not null;
    }
}
