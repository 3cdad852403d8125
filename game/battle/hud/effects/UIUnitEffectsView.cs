/*
 * Spreads a unit's effects over a fixed row of slots. Additions and removals only set a flag, and
 * the next frame refills the row once, however many events came. Each slot then runs its own
 * fades.
 */
namespace Vortane.Core.UI;

/// <summary>The status effects of a hero, each for as long as it lasts.</summary>
public sealed class UIUnitEffectsView : SceneComponent
{
    [Authored, Fill(From.Children, inactive: true)] private UIUnitEffectItem[] _effectItems = null!;

    private readonly Subscriptions _subscriptions = new();
    private UnitNetworkEffects? _unitNetworkEffects;
    private bool _isDirty;

    public void Init(UnitNetworkEffects unitNetworkEffects)
    {
        // Drops the handlers on the previous unit and resets the slots, so a reused view doesn't
        // react to two units.
        OnPoolRelease();
        _unitNetworkEffects = unitNetworkEffects;
        _subscriptions.Add<Action<UnitEffectState>>(OnEffectsChanged, on => unitNetworkEffects.OnAdd += on, off => unitNetworkEffects.OnAdd -= off);
        _subscriptions.Add<Action<UnitEffectState>>(OnEffectsChanged, on => unitNetworkEffects.OnRemove += on, off => unitNetworkEffects.OnRemove -= off);
        _isDirty = true;
    }

    public void OnPoolRelease()
    {
        _subscriptions.Dispose();
        _unitNetworkEffects = null;
        foreach (var item in _effectItems)
            item.Reset();
    }

    protected override void Frame()
    {
        if (!_isDirty || _unitNetworkEffects is not { } effects)
            return;
        _isDirty = false;
        var shown = 0;
        for (var i = 0; i < effects.States.Count && shown < _effectItems.Length; i++)
        {
            // Effects without a picture take no slot, so the shown ones stay adjacent. A slot
            // given the state it already holds returns early, and its fade isn't restarted.
            if (effects.States[i].Config?.Sprite is not null)
                _effectItems[shown++].Init(effects.States[i]);
        }

        // Null makes a left-over slot fade out instead of vanishing.
        for (; shown < _effectItems.Length; shown++)
            _effectItems[shown].Init(null);
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void OnEffectsChanged(UnitEffectState state) => _isDirty = true;
}
