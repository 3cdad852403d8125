namespace Vortane.Core.Network.Client.Observing;

/// <summary>Keeps the button of the ultimate up to date with the hero's energy.</summary>
public sealed class LocalPlayerEnergyObserver(IUIBattleMediator battleMediator) : ObjectObserver<UnitNetwork>
{
    /// <summary>Seconds that a pressed button waits for the server to take the energy.</summary>
    private const float LongestWait = 3;

    private CancellationTokenSource? _answer;

    private IUltimateButton Button => battleMediator.InputMediator.UltimateButton;

    protected override void Subscribe(UnitNetwork hero)
    {
        var (state, input) = (hero.UnitNetworkState, hero.UnitNetworkInput);
        Subscriptions.Add<Action>(() => OnUltimateExecuting(hero), on => input.UltimateExecuting += on, off => input.UltimateExecuting -= off);
        Subscriptions.Add<IEnergy.Changed>(_ => OnEnergyChanged(state), on => state.EnergyChanged += on, off => state.EnergyChanged -= off);
        Subscriptions.Add<Action<UnitNetworkState>>(UpdateButtonState, on => state.Raised += on, off => state.Raised -= off);
        InitButton(state);
        Button.EnergyProgress.InitProgress(MissingEnergy(state));
    }

    protected override void Unsubscribe(UnitNetwork hero) => _answer?.Cancel();

    /// <summary>As a share of the full energy.</summary>
    private static float MissingEnergy(UnitNetworkState state) => state.MaxEnergy > 0 ? 1 - state.Energy / state.MaxEnergy : 1;

    private void InitButton(UnitNetworkState state)
    {
        if (state.PropertiesProvider?.Impacts.Ultimate.Config is not { } ultimate)
        {
            Button.Disable();
            return;
        }

        Button.Enable();
        Button.SetIcon(ultimate.Icon);
        UpdateButtonState(state);
    }

    private void UpdateButtonState(UnitNetworkState state) => Button.SetActive(state.IsEnergyFull);

    private void OnEnergyChanged(UnitNetworkState state)
    {
        Button.EnergyProgress.SetProgress(MissingEnergy(state));
        UpdateButtonState(state);
    }

    /// <summary>
    /// Disables the button until the server takes the energy. If it takes none, it has refused the request: then the
    /// ultimate is ready again.
    /// </summary>
    private void OnUltimateExecuting(UnitNetwork hero)
    {
        Button.SetActive(false);
        _answer?.Cancel();
        _answer = hero.After(LongestWait, () => UpdateButtonState(hero.UnitNetworkState));
    }
}
