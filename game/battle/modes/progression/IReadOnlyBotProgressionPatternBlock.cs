namespace Vortane.Core.Features.BotProgression.Shared;

/// <summary>What a wave adds to the levels of all bots that are spawned from then on.</summary>
public interface IReadOnlyBotProgressionPatternBlock
{
    IReadOnlyList<IReadOnlyBotProgressionPatternBlockAction> Actions { get; }
}
