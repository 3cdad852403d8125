/*
 * Registers what cards need in a battle. The server gets one instance each of the factories for
 * actions, card models and unit controllers; the client gets the cards panel that the HUD already
 * holds.
 */
namespace Vortane.Core;

/// <summary>Cards that units use in a battle.</summary>
public sealed class CardFeature : BattleFeature
{
    public override void BindServer(BattleInstaller battle)
    {
        var container = battle.Container;
        container.Bind<CardEffectActionFactory>().ToSelf().Single();
        container.Bind<CardModelFactory>().ToSelf().Single();
        container.Bind<UnitCardsControllerFactory>().ToSelf().Single();
    }

    public override void BindClient(BattleInstaller battle) =>
        battle.Container.Bind<UIBattleCardsPanel>().FromBinded((IHudMediator hud) => hud.CardsPanel).Single();
}
