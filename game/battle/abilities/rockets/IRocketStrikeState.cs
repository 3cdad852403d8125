namespace Vortane.Core.Battle.Shared;

/// <summary>The synced state of a rocket strike, written by the server.</summary>
public interface IRocketStrikeState : IBattleObjectState<IRocketStrike>
{
    RocketStrikeConfig? Config { get; set; }
}
