namespace Vortane.Core.Features.BotProgression.Server;

/// <summary>Collects what makes robots grow in this battle.</summary>
public interface IPatternBlockApplier
{
    void Add(IReadOnlyBotProgressionPatternBlock block);
    void Remove(IReadOnlyBotProgressionPatternBlock block);
}
