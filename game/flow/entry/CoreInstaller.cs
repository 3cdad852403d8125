/*
 * Fills the container with the services that the game states rely on. The roster arrives
 * ready-made from CoreSceneInstaller, while the services bound here are created by the container.
 */
using Corestone.Runtime.FSM;

namespace Vortane.Core;

/// <summary>Binds the basic services: logging, game states, time, jobs and the start of battles.</summary>
public sealed class CoreInstaller(BattleComponentRoster battleComponentRoster) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<BattleComponentRoster>().ToInstance(battleComponentRoster);
        container.Install<LoggingInstaller>();
        container.Install<StateMachineInstaller>();
        container.Bind<TimeService>().ToBoth().Single();
        container.Bind<TimeInitializer>().ToBoth().Single();
        container.Bind<TickableJobService>().ToBoth().Single();
        container.Bind<BattleStartService>().ToSelf().Single();
        // Must be single: the boot states and GameStartup have to see the same Cause, or a failure
        // already on screen would end the game.
        container.Bind<StartFailure>().ToSelf().Single();
    }
}
