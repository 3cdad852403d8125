/*
 * Tells the base facade how a wave spawner starts and which event marks its end.
 */
namespace Vortane.Core.Network.Server;

/// <inheritdoc/>
public sealed class WaveFacade(ITemplateFactory templateFactory, IReadOnlyObjectCollection<uint, UnitNetwork> units, IObjectCommandReceiver<IWaveSpawner> commands)
    : UnitSpawnerFacade<IWaveSpawner>(templateFactory, units, commands)
{
    public void CreateWave(IWaveSpawner template, NetObject? targetIdentity, Vector3 position) => Create(template, targetIdentity, position);

    protected override SceneEvent FinishedOf(IWaveSpawner spawner) => spawner.Finished;

    /// <summary>
    /// The task lasts as long as the waves do, so it isn't awaited; Finished reports the end.
    /// </summary>
    protected override void Start(IWaveSpawner spawner, UnitNetwork unit) => spawner.StartEffect(unit).Forget();
}
