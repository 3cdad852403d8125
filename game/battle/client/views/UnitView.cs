namespace Vortane.Core.Battle.Client;

/// <summary>The figure of a unit, in battles and in menus, with whatever weapon it is given.</summary>
public sealed class UnitView : SceneComponent
{
    /// <summary>The hand. What content has put there is shown as long as nobody gives it another weapon.</summary>
    [Authored] private Transform? _weaponContainer;

    /// <summary>Moves on with each request, for a weapon may arrive when another one is wanted already.</summary>
    private int _request;

    public WeaponView? WeaponView { get; private set; }

    public async Task SetWeaponViewAsync(IRangeWeapon? rangeWeapon)
    {
        var request = ++_request;
        if (rangeWeapon?.ViewTemplateRef is not { IsSet: true } reference)
        {
            SetWeaponView(null);
            return;
        }

        var template = await reference.Load(World.Content);
        if (this.Exists() && request == _request)
            SetWeaponView(World.Copy(template));
    }

    public void SetWeaponView(WeaponView? weaponView)
    {
        _request++;
        ReleaseWeaponView(WeaponView);
        WeaponView = weaponView;
        if (_weaponContainer is { } hand)
        {
            foreach (var child in hand.SceneObject.Children)
                child.Active = weaponView is null;
        }

        if (weaponView is null)
            return;
        // Who has no hand for it shoots all the same.
        weaponView.Transform.SetParent(_weaponContainer ?? Transform, keepWorld: false);
        weaponView.Transform.LocalRotation = Quaternion.Identity;
        weaponView.Transform.LocalPosition = -weaponView.Pivot.LocalPosition;
    }

    public void ReleaseWeaponView(WeaponView? weaponView)
    {
        if (weaponView.Exists())
            weaponView.SceneObject.Destroy();
    }

    protected override void WhenDestroyed() => SetWeaponView(null);
}
