/*
 * Holds the authored actions of one block and shows the same list to readers through the
 * interface.
 */
namespace Vortane.Core.Features.BotProgression.Shared;

/// <inheritdoc/>
public sealed class BotProgressionPatternBlock : IReadOnlyBotProgressionPatternBlock
{
    [field: Authored] public IReadOnlyList<BotProgressionPatternBlockAction> Actions { get; init; } = [];

    /// <summary>
    /// Needs no copy, because IReadOnlyList is covariant.
    /// </summary>
    IReadOnlyList<IReadOnlyBotProgressionPatternBlockAction> IReadOnlyBotProgressionPatternBlock.Actions => Actions;
}
