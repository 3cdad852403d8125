namespace Vortane.Core.Features.Mode.Shared;

/// <summary>A mode whose robots become stronger.</summary>
public interface IModeWithBotProgression
{
    BotProgressionPatternConfig BotProgressionConfig { get; }
}
