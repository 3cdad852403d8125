namespace Vortane.Infrastructure;

/// <summary>Shows its object only to the player who owns it.</summary>
public sealed class LocalPlayerObjectComponent : NetworkPlayerObjectComponent
{
    protected override bool IsObjectActive() => IsOffline || LocalNetId == NetId;
}
