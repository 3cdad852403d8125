namespace Vortane.Core;

/// <summary>The server's first word to a client: whether he may join, and which mission is played.</summary>
public readonly record struct AuthResponse(ClientConnectionResult Result, string MissionId) : INetMessage;
