/*
 * Binds a pooled slider to one totem's health. SetTotem subscribes and shows the present value;
 * RemoveTotem ends this and empties the slider, whether the totem is destroyed, untracked or the
 * item released.
 */
namespace Vortane.Core.UI.Hud.TotemPanel;

/// <summary>The health of one totem.</summary>
public sealed class TotemsPanelItem : SceneComponent, IPoolObject
{
    private readonly Subscriptions _subscriptions = new();

    [Authored, Fill(From.Children, inactive: true)] public UISmoothSlider Slider = null!;
    [Authored, Fill(From.Own)] public RisingAnimationComponent RisingAnimation = null!;
    [Authored, Fill(From.Own)] public UISmoothActivator SmoothActivator = null!;

    public ITotem? Totem { get; private set; }

    public void SetTotem(ITotem totem)
    {
        RemoveTotem();
        Totem = totem;
        _subscriptions.Add<Action<IDestroyable>>(_ => RemoveTotem(), on => totem.Destroyed += on, off => totem.Destroyed -= off);
        _subscriptions.AddHealth(totem.State, () => ShowHealth(totem.State));
        ShowHealth(totem.State);
    }

    public void RemoveTotem()
    {
        // Several of these can happen to the same totem, so later calls find null and do nothing.
        if (Totem is null)
            return;
        _subscriptions.Dispose();
        Totem = null;
        Slider.SetValue(0);
    }

    void IPoolObject.OnGet()
    {
    }

    void IPoolObject.OnRelease() => RemoveTotem();

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    /// <summary>
    /// The slider takes a share of the maximum, so both values are read at each change.
    /// </summary>
    private void ShowHealth(ITotemState totem) => Slider.SetValue(Proportion.Calc(totem.Health, totem.MaxHealth));
}
