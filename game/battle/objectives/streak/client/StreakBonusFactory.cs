/*
 * Creates a bonus's core object from a spawn message and exposes the template whose identity the
 * spawner registers.
 */
namespace Vortane.Core.Network.Client;

public sealed class StreakBonusFactory(ITemplateFactory templateFactory, StreakBonusCoreObject coreTemplate)
{
    public StreakBonusCoreObject CoreTemplate => coreTemplate;

    public StreakBonusCoreObject CreateCoreObject(SpawnMessage message)
    {
        var bonus = templateFactory.Instantiate(coreTemplate, message.Position, message.Rotation);
        // Instantiate is given just position and rotation, so the scale is copied separately.
        bonus.Transform.LocalScale = message.LocalScale;
        return bonus;
    }
}
