/*
 * Finds capsules by their network identity and lets the mediator destroy the remaining ones when
 * it is disposed.
 */
namespace Vortane.Core.Network.Server;

/// <summary>Capsules that are not collected yet.</summary>
public sealed class EnergyCapsuleCollection
{
    private readonly Dictionary<NetObject, IServerEnergyCapsule> _capsules = [];

    public IEnumerable<NetObject> Keys => _capsules.Keys;

    public IEnumerable<IServerEnergyCapsule> Values => _capsules.Values;

    /// <summary>
    /// An identity that is already there has its entry replaced.
    /// </summary>
    public void Add(IServerEnergyCapsule capsule) => _capsules[capsule.Identity!] = capsule;

    public void Remove(IServerEnergyCapsule capsule) => Remove(capsule.Identity!);

    /// <summary>
    /// Does nothing for an unknown identity; the mediator relies on this, as it removes a collected
    /// capsule again on its release.
    /// </summary>
    public void Remove(NetObject identity) => _capsules.Remove(identity);

    public bool TryGet(NetObject identity, [NotNullWhen(true)] out IServerEnergyCapsule? capsule) => _capsules.TryGetValue(identity, out capsule);
}
