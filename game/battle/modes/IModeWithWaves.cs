namespace Vortane.Core.Features.Mode.Shared;

/// <summary>A mode whose waves have a pause between them.</summary>
public interface IModeWithWaves
{
    TimeSpan BetweenWavesDelay { get; }
}
