namespace Vortane.Core.Network.Client.Observing;

/// <summary>Shows the player each totem: how much of it still stands.</summary>
public sealed class TotemCollectionObserver(ITotemsPanel hpPanel) : CollectionObserver<ITotem>
{
    protected override void OnAdded(ITotem totem) => hpPanel.TrackTotemHp(totem);

    protected override void OnRemoved(ITotem totem) => hpPanel.UntrackTotemHp(totem);
}
