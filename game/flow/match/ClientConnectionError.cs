namespace Vortane.Core;

/// <summary>Why the last battle of a client has ended.</summary>
public enum ClientConnectionError
{
    None = 0,
    ServerUnreachable = 1,
    AuthFailed = 2,
    Unknown = 3,
}
