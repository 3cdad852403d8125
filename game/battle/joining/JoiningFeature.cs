namespace Vortane.Core.Network.Server;

/// <summary>Gives joining players a hero, keeps the heroes of those who leave, and fills the free places with bots.</summary>
public sealed class JoiningFeature : BattleFeature
{
    public override void BindServer(BattleInstaller battle)
    {
        var container = battle.Container;
        container.Bind<INameGenerator>().ToMethod(from => new NameGeneratorByRoster(from.Resolve<IConfigAccessor<BotNamesRoster>>().Config)).Single();
        container.Bind<AbandonedHeroes>().ToSelf().Single();
        container.Bind<IConnectionInitializationStrategy>().ToMethod(from =>
            from.Create<TransferControlToPlayerStrategy>(from.Create<SpawnUnitStrategy>())).Single();
        container.Bind<IConnectionDeinitializationStrategy>().To<TransferControlToAIStrategy>().Single();
    }
}
