namespace Corestone.Runtime.FSM;

/// <summary>A state of the game that can be left. What it owns it releases there, for nobody disposes it.</summary>
public interface IExitableState
{
    Task ExitAsync();
}
