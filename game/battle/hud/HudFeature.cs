namespace Vortane.Core;

/// <summary>The battle's interface.</summary>
public sealed class HudFeature : BattleFeature
{
    public override void BindClient(BattleInstaller battle)
    {
        var template = battle.BattleMediatorTemplate.LoadNow(battle.World.Content).Get<UIBattleMediator>()
            ?? throw new InvalidOperationException($"The template {battle.BattleMediatorTemplate} has no {nameof(UIBattleMediator)}.");
        battle.Container.Bind<UIBattleMediator>().ToBoth().ToMethod(container => container.Copy(template, battle.ClientObjectsContainer)).Single();
        battle.Container.Bind<IHudMediator>().ToMethod(container => container.Resolve<UIBattleMediator>().Hud).Single();
        battle.Container.Bind<ITeamPanel>().ToMethod(container => container.Resolve<IHudMediator>().TeamPanel).Single();
        battle.Container.Bind<ISpecialProgressBarsPanel>().ToMethod(container => container.Resolve<IHudMediator>().SpecialProgressBars).Single();
        battle.Container.Bind<ITotemsPanel>().ToMethod(container => container.Resolve<UIBattleMediator>().TotemsPanel).Single();
        battle.Container.Bind<UIVoiceChatSettings>().ToMethod(container => container.Resolve<UIBattleMediator>().VoiceChatSettings).Single();
    }

    public override void RegisterObservers(ClientBattleLogic client)
    {
        client.RegisterObserver<VoiceInputObserver, PlayerInput>();
        client.RegisterObserver<SelfVoiceObserver, IVoiceChannel>();
    }

    public override void StartClient(ClientBattleLogic client) => client.Container.Resolve<UIBattleMediator>();
}
