/*
 * Registers the observers that turn the battle's services into sounds and effects, and binds what
 * they need for vibration. The vibration config is resolved once and bound as an instance; the
 * mediator is a single one, which the service roster's observer takes in its constructor.
 */
namespace Vortane.Core;

/// <summary>What the player sees, hears and feels of hits and healing.</summary>
public sealed class FeedbackFeature : BattleFeature
{
    public override void BindClient(BattleInstaller battle)
    {
        var config = battle.Container.Resolve<IConfigAccessor<BattleVibrationConfig>>().Config;
        battle.Container.Bind<BattleVibrationConfig>().ToBoth().ToInstance(config);
        battle.Container.Bind<BattleVibrationMediator>().ToSelf().Single();
    }

    public override void RegisterObservers(ClientBattleLogic client)
    {
        client.RegisterObserver<ServiceRosterObserver, IServiceRoster>();
        client.RegisterObserver<DamageAudioFxPlayObserver, IDamageService>();
    }
}
