namespace Engine;

/// <summary>Opens the way to all online services. Until it has, each of their calls may fail.</summary>
public interface IOnlineCore
{
    /// <param name="environment">Which of the backend's environments this program talks to. Calling it again does no harm.</param>
    Task Start(string environment);
}
