namespace Vortane.Core.Network.Server;

/// <summary>Rolls whether somebody leaves energy behind.</summary>
public sealed class EnergyCapsuleChanceDropper(IRandom random)
{
    public bool CanDrop(IEnergyCapsuleSource energyCapsuleSource) =>
        energyCapsuleSource.EnergyCapsuleForDeath is { } config && random.Range(EnergyCapsuleConfig.MinChance, EnergyCapsuleConfig.MaxChance) <= config.DropChance;
}
