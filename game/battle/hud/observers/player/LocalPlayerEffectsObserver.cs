namespace Vortane.Core.Network.Client.Observing;

/// <summary>Shows the player the status effects of the hero.</summary>
public sealed class LocalPlayerEffectsObserver(IHudMediator hud) : ObjectObserver<UnitNetwork>
{
    protected override void Subscribe(UnitNetwork hero) => hud.UnitEffects.Init(hero.UnitNetworkEffects);

    protected override void Unsubscribe(UnitNetwork hero) => hud.UnitEffects.OnPoolRelease();
}
