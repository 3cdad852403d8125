namespace Vortane.Core.Features.BotProgression.Shared;

/// <summary>What a wave adds to the levels of all bots that come from then on.</summary>
public interface IReadOnlyBotProgressionPatternBlock
{
    IReadOnlyList<IReadOnlyBotProgressionPatternBlockAction> Actions { get; }
}
