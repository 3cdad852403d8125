namespace Vortane.Core.Battle.Server.Systems.DDA.Services;

/// <summary>
/// Sets the health of each new robot for the present number of players. Robots that are already there keep theirs.
/// </summary>
public sealed class HealthIncreasingService(IConfigAccessor<HealthIncreasingServiceConfig> configAccessor, IHealthStateRepository stateRepository) : IDdaService
{
    private readonly HealthIncreasingServiceConfig _serviceConfig = configAccessor.Config;
    private int _level = 1;

    public void OnRegistered()
    {
        stateRepository.Added += OnStateChanged;
        stateRepository.Changed += OnStateChanged;
    }

    public void OnUnregistered()
    {
        stateRepository.Added -= OnStateChanged;
        stateRepository.Changed -= OnStateChanged;
    }

    public void SetLevel(int level) => _level = level;

    private void OnStateChanged(IHealthState state, string configId) => state.ApplyModifier(_serviceConfig.GetModifier(_level, configId));
}
