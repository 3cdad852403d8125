namespace Vortane.Core.Features.Mode.Survival.Shared;

/// <summary>Gives the players the loot that is still on the ground when a wave is beaten.</summary>
public sealed class SurvivalModeStateLootObserver(PlayerCollectionDecorator players, IReadOnlyObjectCollection<uint, Loot> loots) : ObjectObserver<SurvivalModeState>
{
    protected override void Subscribe(SurvivalModeState mode) =>
        Subscriptions.Add<Action<SurvivalWaveState>>(_ => HandOver(), on => mode.Wave.Destroyed += on, off => mode.Wave.Destroyed -= off);

    private void HandOver()
    {
        foreach (var loot in loots.Values.Where(loot => !loot.State.IsCollected).ToArray())
        {
            if (players.TryGet(loot.P2PObject.TargetId, out var player))
                loot.State.CollectorNetId = player.NetId;
        }
    }
}
