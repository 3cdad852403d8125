namespace Vortane.Core.Services.Revive;

/// <summary>Revives every player's hero on the spot, and protects it for a moment.</summary>
public sealed class ReviveService(World world, PlayerCollectionDecorator players, IRespawnUnitService respawnUnitService, IInvincibleService invincibleService)
{
    private static readonly TimeSpan InvincibleDuration = TimeSpan.FromSeconds(5);

    /// <returns>False without a server.</returns>
    public bool Revive()
    {
        if (!world.Network.ServerActive)
            return false;
        foreach (var player in players)
        {
            respawnUnitService.Respawn(player, new PointData(player.Position, player.Transform.EulerAngles));
            invincibleService.SetInvincible(player, InvincibleDuration);
            player.UnitNetworkState.Energy = player.UnitNetworkState.MaxEnergy;
        }

        return true;
    }
}
