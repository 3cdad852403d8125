namespace Vortane.Core.Battle.Shared;

/// <summary>Written by the server.</summary>
public interface IRocketStrikeState : IBattleObjectState<IRocketStrike>
{
    RocketStrikeConfig? Config { get; set; }
}
