/*
 * Binds the mediator of the lessons for tutorial missions and starts it with the client's battle,
 * unless the launch parameters rule the lessons out.
 */
namespace Vortane.Core;

/// <summary>The lessons of a battle that has some.</summary>
public sealed class TutorialFeature : BattleFeature
{
    public override void BindClient(BattleInstaller battle)
    {
        if (battle.Container.Resolve<IMissionConfig>().IsTutorial)
            battle.Container.Bind<TutorialMediator>().ToSelf().Single();
    }

    public override void StartClient(ClientBattleLogic client)
    {
        var container = client.Container;
        // Either setting alone prevents the lessons. The mission is tested first, matching the
        // condition under which BindClient binds the mediator resolved below.
        if (!client.MissionConfig.IsTutorial || container.Resolve<TutorialLaunchParameters>() is { SkipAllTutorial: true } or { ShouldLaunchBattleTutorial: false })
            return;
        client.Keep(container.Resolve<TutorialMediator>()).Run();
        client.RegisterObserver<TutorialSurvivalModeStateAnalyticsObserver, SurvivalModeState>();
    }
}
