namespace Vortane.Core.Features.Mode.Server;

/// <summary>Controls a battle from the first countdown to its end, on the server.</summary>
public interface IServerBattleMode : IDisposable
{
    /// <summary>Once, before the server starts.</summary>
    void Initialize();

    /// <summary>Once, when the players are there. It ends with the battle and never fails.</summary>
    Task RunAsync(CancellationToken cancellationToken);
}
