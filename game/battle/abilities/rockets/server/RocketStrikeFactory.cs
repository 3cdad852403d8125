/*
 * Picks the pool by the asset id of the config's template, takes a strike from it and puts it at
 * the source's position; setting its config and launching it is left to the caller.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Takes launchers from their pools and places them.</summary>
public sealed class RocketStrikeFactory(IReadOnlyRocketStrikePoolRepository poolRepository)
{
    public IRocketStrike Create(RocketStrikeConfig config, NetObject source)
    {
        var strike = poolRepository[config.Template.Identity.AssetId].Get();
        strike.Transform.Position = source.Transform.Position;
        return strike;
    }
}
