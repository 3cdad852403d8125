namespace Vortane.Core.UI;

/// <summary>Shows the model of a unit in a menu.</summary>
public sealed class UnitPreviewController : SceneComponent
{
    /// <summary>The parent of the model, which other code rotates.</summary>
    [Authored] private Transform _unitContainer = null!;

    [Authored] private SceneObject? _upgradeFx;

    /// <summary>In degrees; the unit faces the player.</summary>
    [Authored] private Vector3 _resetRotation = new(0, 180, 0);

    private UnitView? _currentUnitView;
    private UnitConfig? _currentUnit;

    public void ShowUnit(UnitConfig? unit)
    {
        if (_currentUnit?.Id == unit?.Id)
            return;
        _currentUnitView?.SceneObject.Destroy();
        _currentUnit = unit;
        _currentUnitView = unit is null ? null : World.Copy(unit.Preview, _unitContainer);
        // A screen that has just opened is drawn before animators move again: the unit would stand there with hanging arms.
        _currentUnitView?.GetBelow<Animator>()?.Advance(0);
    }

    public void ShowUnitWeapon(IRangeWeapon? weapon)
    {
        if (_currentUnitView is null)
            return;
        _currentUnitView.SetWeaponViewAsync(weapon).Forget();
    }

    public void ResetRotation() => _unitContainer.Rotation = Angles.FromEuler(_resetRotation);

    public void PlayUpgrade()
    {
        _currentUnitView?.GetBelow<Animator>()?.Trigger("Upgrade");
        if (_upgradeFx is null)
            return;
        // Deactivated first, because the effect plays whenever it is activated.
        _upgradeFx.Active = false;
        _upgradeFx.Active = true;
    }

    protected override void WhenCreated() => EndUpgrade();

    /// <summary>Otherwise the effect would play again when the player comes back from another screen.</summary>
    protected override void WhenDisabled() => EndUpgrade();

    private void EndUpgrade()
    {
        if (_upgradeFx is not null)
            _upgradeFx.Active = false;
    }
}
