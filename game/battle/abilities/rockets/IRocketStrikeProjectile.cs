namespace Vortane.Core.Battle.Shared;

/// <summary>A rocket in flight.</summary>
public interface IRocketStrikeProjectile : IBattleObject<IRocketStrikeProjectile>
{
    new IRocketStrikeProjectileState State { get; }
}
