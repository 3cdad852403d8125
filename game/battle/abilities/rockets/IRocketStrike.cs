namespace Vortane.Core.Battle.Shared;

/// <summary>Launches some rockets at once and finds them their targets while they climb.</summary>
public interface IRocketStrike : IBattleObject<IRocketStrike>, IPositioned
{
    /// <summary>On the server, once for each rocket that is to be made.</summary>
    event Action<IRocketStrike>? RocketLaunched;

    new IRocketStrikeState State { get; }

    /// <summary>On the server, when it is spawned.</summary>
    void Launch();
}
