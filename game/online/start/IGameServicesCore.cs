namespace Vortane.Services;

public interface IGameServicesCore
{
    /// <summary>Never fails: without the services, their own calls report the problem.</summary>
    Task InitializeAsync();
}
