/*
 * Picks the pool by the asset id of the config's template and overwrites position, heading, config
 * and health, which a reused copy may still hold from its last use.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Takes totems from their pools and places them.</summary>
public sealed class TotemFactory(IReadOnlyTotemPoolRepository poolRepository, IRandom random)
{
    public ITotem Create(TotemConfig config, Vector3 position)
    {
        var totem = poolRepository[config.Template.Identity.AssetId].Get();
        totem.Transform.Position = position;
        totem.Transform.EulerAngles = totem.Transform.EulerAngles with { Y = random.Range(-360, 360) };
        // Comes before Health, because MaxHealth is read from the config and is 0 without one.
        totem.State.Config = config;
        totem.State.Health = config.Health;
        return totem;
    }
}
