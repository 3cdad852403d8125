/*
 * Binds the input mediator and a composite of eight observers, and hands that composite to the
 * client's battle logic. BindClient has to run first, because RegisterObservers resolves what it
 * has bound.
 */
namespace Vortane.Core;

/// <summary>The local player's controls, and the displays for the local player's hero.</summary>
public sealed class LocalPlayerFeature : BattleFeature
{
    public override void BindClient(BattleInstaller battle)
    {
        var container = battle.Container;
        // It is taken from the battle mediator, so IUIBattleMediator has to be bound too before
        // this can be resolved.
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
