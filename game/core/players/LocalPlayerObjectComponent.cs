namespace Vortane.Infrastructure;

/// <summary>Shows its object to the player whose it is.</summary>
public sealed class LocalPlayerObjectComponent : NetworkPlayerObjectComponent
{
    protected override bool IsObjectActive() => IsOffline || LocalNetId == NetId;
}
