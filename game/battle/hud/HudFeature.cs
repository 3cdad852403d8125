/*
 * Connects the battle's interface to the client. BindClient loads the template and describes how a
 * single copy of it is made; the panels bound after it are read from that copy, so other code can
 * ask for one panel alone. RegisterObservers adds the observers for voice, and StartClient
 * resolves the mediator.
 */
namespace Vortane.Core;

/// <summary>The battle's interface.</summary>
public sealed class HudFeature : BattleFeature
{
    public override void BindClient(BattleInstaller battle)
    {
        var template = battle.BattleMediatorTemplate.LoadNow(battle.World.Content).Get<UIBattleMediator>()
            ?? throw new InvalidOperationException($"The template {battle.BattleMediatorTemplate} has no {nameof(UIBattleMediator)}.");
        battle.Container.Bind<UIBattleMediator>().ToBoth().ToMethod(container => container.Copy(template, battle.ClientObjectsContainer)).Single();
        battle.Container.Bind<IHudMediator>().FromBinded((IUIBattleMediator mediator) => mediator.Hud).Single();
        // Resolved in steps: ITeamPanel asks for IHudMediator, which asks for IUIBattleMediator,
        // which leads to the copy.
        battle.Container.Bind<ITeamPanel>().FromBinded((IHudMediator hud) => hud.TeamPanel).Single();
        battle.Container.Bind<ISpecialProgressBarsPanel>().FromBinded((IHudMediator hud) => hud.SpecialProgressBars).Single();
        battle.Container.Bind<ITotemsPanel>().FromBinded((IUIBattleMediator mediator) => mediator.TotemsPanel).Single();
        battle.Container.Bind<UIVoiceChatSettings>().FromBinded((IUIBattleMediator mediator) => mediator.VoiceChatSettings).Single();
    }

    public override void RegisterObservers(ClientBattleLogic client)
    {
        client.RegisterObserver<VoiceInputObserver, PlayerInput>();
        client.RegisterObserver<SelfVoiceObserver, IVoiceChannel>();
    }

    /// <summary>
    /// The result is dropped: resolving makes the copy exist even if nothing else asks for it.
    /// </summary>
    public override void StartClient(ClientBattleLogic client) => client.Container.Resolve<UIBattleMediator>();
}
