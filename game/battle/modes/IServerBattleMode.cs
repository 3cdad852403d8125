namespace Vortane.Core.Features.Mode.Server;

/// <summary>Controls a battle from the first countdown to its end, on the server.</summary>
public interface IServerBattleMode : IDisposable
{
    /// <summary>Called once, before the server starts.</summary>
    void Initialize();

    /// <summary>Called once, when the players are there. The task ends with the battle and never fails.</summary>
    Task RunAsync(CancellationToken cancellationToken);
}
