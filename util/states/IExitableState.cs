namespace Corestone.Runtime.FSM;

/// <summary>
/// A state of the game that can be left. Then it has to release everything that it owns, because it is never disposed.
/// </summary>
public interface IExitableState
{
    Task ExitAsync();
}
