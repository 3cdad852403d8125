namespace Vortane.Core.Services.Revive;

/// <summary>Puts every player back into play where he stands, and protects him for a moment.</summary>
public sealed class ReviveService(PlayerCollectionDecorator players, IRespawnUnitService respawnUnitService, IInvincibleService invincibleService)
{
    private static readonly TimeSpan InvincibleDuration = TimeSpan.FromSeconds(5);

    public void Revive()
    {
        foreach (var player in players)
        {
            respawnUnitService.Respawn(player, new PointData(player.Position, player.Transform.EulerAngles));
            invincibleService.SetInvincible(player, InvincibleDuration);
            player.UnitNetworkState.Energy = player.UnitNetworkState.MaxEnergy;
        }
    }
}
