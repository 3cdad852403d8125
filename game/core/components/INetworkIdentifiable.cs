namespace Vortane.Infrastructure;

/// <summary>An object that all peers know by the same identifier.</summary>
public interface INetworkIdentifiable
{
    /// <summary>None once it has been destroyed.</summary>
    NetObject? Identity { get; }
}
