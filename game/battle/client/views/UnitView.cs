namespace Vortane.Core.Battle.Client;

/// <summary>The model of a unit, in battles and in menus, with a weapon.</summary>
public sealed class UnitView : SceneComponent
{
    /// <summary>The hand. A weapon that content has put there is shown until the unit is given another one.</summary>
    [Authored] private Transform? _weaponContainer;

    /// <summary>Changes with each request, because a weapon may be loaded after another one was requested.</summary>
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
        // A unit without a hand can still shoot.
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
