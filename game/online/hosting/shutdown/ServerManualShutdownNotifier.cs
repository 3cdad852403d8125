namespace Vortane.Core.Systems.Server.Shutdown;

/// <summary>For code that finds that the server can't go on.</summary>
public sealed class ServerManualShutdownNotifier : IServerShutdownNotifier
{
    public bool IsShutdownRequired { get; set; }
}
