namespace Vortane.Core.Battle.Shared.Unit;

public interface IShooter : ISceneObject
{
    /// <summary>Null if it can't shoot.</summary>
    IRangeWeapon? RangeWeapon { get; }

    Vector3 ForwardAxis { get; }

    /// <summary>The muzzle.</summary>
    Vector3 ShootPoint { get; }

    BattleUnitType UnitType { get; }
    bool PiercingBullets { get; }
}
