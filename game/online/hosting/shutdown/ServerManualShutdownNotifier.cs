namespace Vortane.Core.Systems.Server.Shutdown;

/// <summary>Set by code that finds that the server can't continue.</summary>
public sealed class ServerManualShutdownNotifier : IServerShutdownNotifier
{
    public bool IsShutdownRequired { get; set; }
}
