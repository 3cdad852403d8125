namespace Vortane.Core.Battle.Server;

/// <summary>
/// Casts the unit's special ability at each step of lost health, and also when healing brings it back above one. When
/// several steps are lost at once, it casts once.
/// </summary>
public sealed class SpecialImpactByHealthLauncher : UnitServerModuleComponent
{
    /// <summary>Nothing has been cast yet.</summary>
    private const int DefaultLevel = -1;

    private const int FullPercentage = 100;

    private readonly ILogger _logger = LoggerFactory.CreateLogger(nameof(SpecialImpactByHealthLauncher));
    private float[] _orderedLaunchHealthLevels = [];
    private int _lastLaunchedLevel = DefaultLevel;

    [field: Authored] public int HealthDecreasingPercentToLaunch { get; private set; }

    /// <summary>The first damage counts as a step too.</summary>
    [field: Authored] public bool AutoLaunchOnStart { get; private set; }

    // As a share of the maximum, because that changes with the number of heroes after the boss has come.
    private float CurrentHealth => Unit!.UnitNetworkState.Health / Unit.UnitNetworkState.MaxHealth;

    protected override void OnInit(UnitNetwork unit)
    {
        _lastLaunchedLevel = DefaultLevel;
        _orderedLaunchHealthLevels = GenerateOrderedHealthLevels(CurrentHealth);
        _logger.LogInfo($"{ExtractName(unit)} is initialized with health levels: {string.Join(", ", _orderedLaunchHealthLevels)}");
        var state = unit.UnitNetworkState;
        Subscriptions.Add<IReadOnlyHealth.Changed>(OnHealthChanged, on => state.HealthChanged += on, off => state.HealthChanged -= off);
        OnHealthChanged(0);
    }

    protected override void OnDeinit()
    {
        _lastLaunchedLevel = DefaultLevel;
        _orderedLaunchHealthLevels = [];
        _logger.LogInfo($"{ExtractName(Unit)} is deinitialized");
    }

    private static string ExtractName(UnitNetwork? unit) => unit?.UnitNetworkState.UnitConfig?.Id ?? "";

    private float[] GenerateOrderedHealthLevels(float initialHealth)
    {
        var percent = HealthDecreasingPercentToLaunch;
        var count = percent > 0 ? FullPercentage / percent - (AutoLaunchOnStart ? 0 : 1) : 0;
        if (count <= 0)
        {
            World.Log.Warning($"{this} never casts: with {nameof(HealthDecreasingPercentToLaunch)} {percent} there is no step of health.");
            return [];
        }

        var step = percent / (float)FullPercentage * initialHealth;
        var first = AutoLaunchOnStart ? initialHealth : initialHealth - step;
        return [.. Enumerable.Range(0, count).Select(i => first - i * step)];
    }

    /// <summary>The last step that the health has fallen below.</summary>
    private int CalcCurrentHealthLevel(float currentHealth)
    {
        var passed = Array.FindIndex(_orderedLaunchHealthLevels, level => level <= currentHealth);
        return (passed < 0 ? _orderedLaunchHealthLevels.Length : passed) - 1;
    }

    private void OnHealthChanged(float diff)
    {
        if (Unit is not { } unit)
            return;
        var level = CalcCurrentHealthLevel(CurrentHealth);
        if (level == _lastLaunchedLevel || unit.ImpactRoster?.Special is not { CanExecute: true } special)
            return;
        _logger.LogInfo($"{ExtractName(unit)}'s special is launched on {level}nd health level");
        special.Execute();
        _lastLaunchedLevel = level;
    }
}
