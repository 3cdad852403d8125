/*
 * Compares one random draw with the source's chance.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Draws whether a dead unit drops energy.</summary>
public sealed class EnergyCapsuleChanceDropper(IRandom random)
{
    /// <summary>
    /// With a DropChance of 25, a draw of 20 drops and one of 30 does not. Without a config nothing
    /// is drawn.
    /// </summary>
    public bool CanDrop(IEnergyCapsuleSource energyCapsuleSource) =>
        energyCapsuleSource.EnergyCapsuleForDeath is { } config && random.Range(EnergyCapsuleConfig.MinChance, EnergyCapsuleConfig.MaxChance) <= config.DropChance;
}
