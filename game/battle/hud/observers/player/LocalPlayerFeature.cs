namespace Vortane.Core;

/// <summary>What the player at this machine has under his fingers, and what he sees of his own hero.</summary>
public sealed class LocalPlayerFeature : BattleFeature
{
    public override void BindClient(BattleInstaller battle)
    {
        var container = battle.Container;
        container.Bind<IUIPlayerInputMediator>().FromBinded((IUIBattleMediator mediator) => mediator.InputMediator).Single();
        container.Bind<LocalPlayerCompositeObserver>().ToSelf().ToMethod(made => new(
            made.Create<LocalPlayerDodgingObserver>(),
            made.Create<LocalPlayerReloadingObserver>(),
            made.Create<LocalPlayerAbilityObserver>(),
            made.Create<LocalPlayerInputButtonObserver>(),
            made.Create<LocalPlayerEnergyObserver>(),
            made.Create<LocalPlayerEffectsObserver>(),
            made.Create<LocalPlayerCardsObserver>(),
            made.Create<LocalPlayerStateObserver>())).Single();
    }

    public override void RegisterObservers(ClientBattleLogic client) => client.Keep(client.Container.Resolve<LocalPlayerCompositeObserver>());
}
