namespace Vortane.Core.Systems.Server.Shutdown;

/// <summary>A reason for a dedicated server to end.</summary>
public interface IServerShutdownNotifier
{
    bool IsShutdownRequired { get; }
}
