/*
 * Gives the base class the radius from the spawner's config, and runs UpdateRadius when that
 * config is replaced.
 */
namespace Vortane.Core.Battle.Server.Impact;

/// <inheritdoc/>
public sealed class LinkRadiusCorrector : SpawnerRadiusCorrector<LinkSpawner>
{
    protected override float? Radius => Spawner.Config.OrNull()?.Radius;

    protected override void Watch(bool isOn)
    {
        if (isOn)
            Spawner.ConfigChanged += UpdateRadius;
        else
            Spawner.ConfigChanged -= UpdateRadius;
    }
}
