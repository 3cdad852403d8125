namespace Vortane.Infrastructure;

/// <summary>Shows its object to everybody but the player whose it is.</summary>
public sealed class NonLocalPlayerObjectComponent : NetworkPlayerObjectComponent
{
    protected override bool IsObjectActive() => IsOffline || LocalNetId != NetId;
}
