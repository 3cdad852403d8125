namespace Vortane.Core.Features.Mode.Shared;

/// <summary>A mode whose robots grow.</summary>
public interface IModeWithBotProgression
{
    BotProgressionPatternConfig BotProgressionConfig { get; }
}
