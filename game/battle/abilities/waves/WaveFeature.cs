namespace Vortane.Core;

/// <summary>Rings that spread from a unit and throw others back.</summary>
public sealed class WaveFeature : BattleFeature
{
    public override void BindServer(BattleInstaller battle)
    {
        battle.BindCommands<IWaveSpawner>();
        battle.Container.Bind<WaveFacade>().ToSelf().And<IDisposable>().Single();
    }

    public override void StartServer(ServerBattleLogic server) => server.Container.Resolve<WaveFacade>();
}
