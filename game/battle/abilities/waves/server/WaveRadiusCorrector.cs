/*
 * Gives the base class the radius of the configured wave, and updates it when the spawner gets
 * another config.
 */
namespace Vortane.Core.Battle.Server.Impact;

/// <inheritdoc/>
public sealed class WaveRadiusCorrector : SpawnerRadiusCorrector<WaveSpawner>
{
    /// <summary>
    /// Null as long as the spawner has no config.
    /// </summary>
    protected override float? Radius => Spawner.Config.OrNull()?.Wave.Radius;

    protected override void Watch(bool isOn)
    {
        if (isOn)
            Spawner.ConfigChanged += UpdateRadius;
        else
            Spawner.ConfigChanged -= UpdateRadius;
    }
}
