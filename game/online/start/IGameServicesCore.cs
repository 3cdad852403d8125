namespace Vortane.Services;

public interface IGameServicesCore
{
    /// <summary>Never fails: without the services their own calls tell what is wrong.</summary>
    Task InitializeAsync();
}
