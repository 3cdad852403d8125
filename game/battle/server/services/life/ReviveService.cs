namespace Vortane.Core.Services.Revive;

/// <summary>Puts every player back into play where he stands, and protects him for a moment.</summary>
public sealed class ReviveService(World world, PlayerCollectionDecorator players, IRespawnUnitService respawnUnitService, IInvincibleService invincibleService)
{
    private static readonly TimeSpan InvincibleDuration = TimeSpan.FromSeconds(5);

    /// <returns>False where there is no server to do it.</returns>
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
