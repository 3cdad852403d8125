namespace Vortane.Core.Battle.Shared;

/// <summary>A rocket under way.</summary>
public interface IRocketStrikeProjectile : IBattleObject<IRocketStrikeProjectile>
{
    new IRocketStrikeProjectileState State { get; }
}
