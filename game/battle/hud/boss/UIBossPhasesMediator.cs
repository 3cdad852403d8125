namespace Vortane.Core.Battle.UI;

/// <summary>The health bar of a boss, over all phases. A new boss replaces the old one.</summary>
public sealed class UIBossPhasesMediator : SceneComponent, IUIBossPhasesMediator
{
    private readonly Subscriptions _subscriptions = new();

    [Authored, Fill(From.Children, inactive: true)] private UISmoothActivator _smoothActivator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UISmoothSlider _progressSlider = null!;
    [Authored] private LocalText _name = null!;
    [Authored, Fill(From.Own)] private RisingAnimationComponent _risingAnimation = null!;

    private UnitNetworkState? _bossState;

    public void Init(UnitNetworkState unitNetworkState)
    {
        _subscriptions.Dispose();
        _bossState = unitNetworkState;
        _subscriptions.AddHealth(unitNetworkState, OnBossHealthChanged);
        // On a client the health may arrive unchanged: a heavy hit has ended the phase, and the next one begins with full
        // health.
        _subscriptions.Add<Action<UnitConfig?, UnitConfig?>>((_, _) => ShowHealth(unitNetworkState), on => unitNetworkState.UnitConfigChanged += on, off => unitNetworkState.UnitConfigChanged -= off);
        _name.Term = unitNetworkState.UnitConfig?.Hero?.Name ?? "";
        ShowHealth(unitNetworkState);
        // When the player joins late, the boss may already be beaten.
        if (IsBeaten(unitNetworkState))
        {
            OnBossDeath();
            return;
        }

        _smoothActivator.Activate();
        _risingAnimation.Show();
    }

    public void Deinit()
    {
        OnBossDeath();
        _bossState = null;
    }

    private void OnBossHealthChanged()
    {
        ShowHealth(_bossState!);
        if (IsBeaten(_bossState!))
            OnBossDeath();
    }

    /// <summary>After a hit that ends a phase, the boss is alive again in the next one.</summary>
    private static bool IsBeaten(UnitNetworkState boss) => boss is { IsDead: true, IsInLastPhase: true };

    private void OnBossDeath()
    {
        _subscriptions.Dispose();
        if (!_smoothActivator.IsActive)
            return;
        _smoothActivator.Deactivate();
        _risingAnimation.Hide();
    }

    private void ShowHealth(UnitNetworkState boss) => _progressSlider.SetValue(Proportion.Calc(boss.PhasesHealth, boss.PhasesMaxHealth));
}
