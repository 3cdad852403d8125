/*
 * Keeps the enemy views that the ability could detonate, each at most once, and lights the effect
 * while there are any. A view carries this button's icon from the moment it is added until it is
 * removed.
 */
namespace Vortane.Core.UI.Input;

/// <summary>Lights up while enemies have effects that the ability would detonate, and marks these enemies.</summary>
public sealed class AbilityButtonDetonation : SceneComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private SceneObject _detonatorVxf = null!;

    private readonly List<UIEnemyEffectsView> _unitEffects = [];

    public void AddDetonationUnit(UIEnemyEffectsView unitEffects)
    {
        if (_unitEffects.Contains(unitEffects))
            return;
        unitEffects.SetDetonationIcon(_icon.Sprite);
        _unitEffects.Add(unitEffects);
        ShowEffect();
    }

    public void RemoveDetonationUnit(UIEnemyEffectsView unitEffects)
    {
        // A view that is not in the list is left alone, so a repeated removal does nothing.
        if (!_unitEffects.Remove(unitEffects))
            return;
        unitEffects.HideDetonationIcon();
        ShowEffect();
    }

    /// <summary>
    /// Brings the effect in line with the list, however it was authored.
    /// </summary>
    protected override void WhenCreated() => ShowEffect();

    private void ShowEffect() => _detonatorVxf.Active = _unitEffects.Count > 0;
}
