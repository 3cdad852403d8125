namespace Vortane.Core.Battle.Client.FX;

/// <summary>The short effects in the world.</summary>
public interface IWorldFxRoster
{
    IDamageFxSystem Damage { get; }
    IRespawnFxSystem Respawn { get; }
    IWallImpactFxSystem WallImpact { get; }
    IShieldImpactFxSystem ShieldImpact { get; }
    IHealFxSystem Heal { get; }
}
