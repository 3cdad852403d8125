/*
 * Passes the reporter's level on to the registered services, once at registration and again after
 * each rise or fall, until Dispose unsubscribes.
 */
namespace Vortane.Core.Battle.Server.Systems.DDA;

/// <inheritdoc cref="IDdaSystem"/>
public sealed class DdaSystem : IDdaSystem, IDisposable
{
    private readonly IDdaLevelReporter _levelReporter;
    private readonly IDdaServiceRepository _serviceRepository;
    private bool _isDisposed;

    public DdaSystem(IDdaLevelReporter levelReporter, IDdaServiceRepository serviceRepository)
    {
        _levelReporter = levelReporter;
        _serviceRepository = serviceRepository;
        _levelReporter.LevelIncreased += UpdateServices;
        _levelReporter.LevelDecreased += UpdateServices;
    }

    public int DifficultyLevel => _levelReporter.DifficultyLevel;

    public void RegisterService(IDdaService service)
    {
        _serviceRepository.Add(service);
        // Set before OnRegistered, so that a service that starts listening there, as
        // HealthIncreasingService does, already has the current level.
        service.SetLevel(DifficultyLevel);
        service.OnRegistered();
    }

    public void UnregisterService(IDdaService service)
    {
        _serviceRepository.Remove(service);
        service.SetLevel(DifficultyLevel);
        service.OnUnregistered();
    }

    public void Dispose()
    {
        if (_isDisposed)
            return;
        _isDisposed = true;
        _levelReporter.LevelIncreased -= UpdateServices;
        _levelReporter.LevelDecreased -= UpdateServices;
        // The reporter is disposed of here too, so whoever passes it in gives up its ownership.
        _levelReporter.Dispose();
    }

    private void UpdateServices()
    {
        // SetLevel must not register another service: adding to a HashSet while it is enumerated
        // makes the loop throw.
        foreach (var service in _serviceRepository)
            service.SetLevel(DifficultyLevel);
    }
}
