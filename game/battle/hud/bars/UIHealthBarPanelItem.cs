namespace Vortane.Core.UI;

/// <summary>A bar on a panel that follows the health of one thing at a time.</summary>
public class UIHealthBarPanelItem : UIBarPanelItem
{
    private readonly Subscriptions _subscriptions = new();
    private IReadOnlyHealth? _health;

    [field: Authored, Fill(From.Children, inactive: true)] public UISmoothSlider Slider { get; private set; } = null!;

    /// <summary>Null empties the bar.</summary>
    public IReadOnlyHealth? Health
    {
        get => _health;
        set => SetHealth(value);
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void SetHealth(IReadOnlyHealth? health)
    {
        if (health == _health)
            return;
        _subscriptions.Dispose();
        _health = health;
        if (health is not null)
            _subscriptions.AddHealth(health, UpdateSlider);
        UpdateSlider();
    }

    private void UpdateSlider() => Slider.SetValue(_health is null ? 0 : Proportion.Calc(_health.Health, _health.MaxHealth));
}
