namespace Vortane.Core.Battle.Shared;

/// <summary>Launches several rockets at once and chooses their targets while they climb.</summary>
public interface IRocketStrike : IBattleObject<IRocketStrike>, IPositioned
{
    /// <summary>On the server, once for each rocket to create.</summary>
    event Action<IRocketStrike>? RocketLaunched;

    new IRocketStrikeState State { get; }

    /// <summary>Called on the server when it is spawned.</summary>
    void Launch();
}
