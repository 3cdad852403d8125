/*
 * Exposes a difficulty level, with separate events for up and down.
 */
namespace Vortane.Core.Battle.Server.Systems.DDA;

public interface IDdaLevelReporter : IDisposable
{
    event Action? LevelIncreased;
    event Action? LevelDecreased;

    int DifficultyLevel { get; }
}
