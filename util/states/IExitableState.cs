namespace Corestone.Runtime.FSM;

/// <summary>A state of the game that can be left. It releases there what it owns, for it is never disposed.</summary>
public interface IExitableState
{
    Task ExitAsync();
}
