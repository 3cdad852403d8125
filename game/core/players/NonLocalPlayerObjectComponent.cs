namespace Vortane.Infrastructure;

/// <summary>Shows its object to every player but the one who owns it.</summary>
public sealed class NonLocalPlayerObjectComponent : NetworkPlayerObjectComponent
{
    protected override bool IsObjectActive() => IsOffline || LocalNetId != NetId;
}
