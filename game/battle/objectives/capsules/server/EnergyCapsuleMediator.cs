namespace Vortane.Core.Network.Server;

/// <summary>Drops energy where something has died, and removes it when it is used up.</summary>
public sealed class EnergyCapsuleMediator(EnergyCapsuleFactory factory, EnergyCapsuleChanceDropper chanceDropper) : IDisposable
{
    private readonly EnergyCapsuleCollection _capsules = new();
    private readonly NetServer _server = World.Current.Network.Server;

    /// <returns>Null if the source drops nothing, or not this time.</returns>
    public IServerEnergyCapsule? CreateCapsule(IEnergyCapsuleSource capsuleSource)
    {
        if (!chanceDropper.CanDrop(capsuleSource))
            return null;
        var capsule = factory.Create(capsuleSource.EnergyCapsuleForDeath!, capsuleSource);
        capsule.Collected += OnCollected;
        capsule.ReadyForRelease += OnReadyForRelease;
        _capsules.Add(capsule);
        _server.Spawn(capsule.Identity!);
        return capsule;
    }

    public void Dispose()
    {
        foreach (var capsule in _capsules.Values.ToArray())
            capsule.Destroy();
    }

    private void OnCollected(IServerEnergyCapsule capsule) => _capsules.Remove(capsule);

    /// <summary>Its pool has already taken it back.</summary>
    private void OnReadyForRelease(IAutoReleased released)
    {
        if (released is not IServerEnergyCapsule capsule)
            return;
        capsule.Collected -= OnCollected;
        capsule.ReadyForRelease -= OnReadyForRelease;
        _capsules.Remove(capsule);
        _server.Unspawn(capsule.Identity!);
    }
}
