namespace Vortane.Core;

/// <summary>The server's first message to a client: whether it may join, and which mission is played.</summary>
public readonly record struct AuthResponse(ClientConnectionResult Result, string MissionId) : INetMessage;
