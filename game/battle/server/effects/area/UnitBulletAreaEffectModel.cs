/*
 * Start builds two boxes of the same size: one on the bullet area layer, which bullets are tested
 * against, and a trigger on the unit layer, which reports to UnitBulletAreaTrigger. From Start to
 * Dispose the model is registered as a bullet processor, so Process can compare a bullet's step
 * with the first box.
 */
namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>
/// A box at the place where the effect was given. It gives its effects to friendly bullets that fly through it and to
/// enemies who walk into it.
/// </summary>
public sealed class UnitBulletAreaEffectModel(
    UnitEffectState state, UnitNetwork unit, BulletProcessors bulletProcessors, IReadOnlyObjectCollection<Collider, UnitNetwork> units,
    UnitEffectStateFactory factory) : UnitEffectModel(state), IBulletProcessor
{
    private static readonly LayerMask LayerMask = new(1 << BattleLayers.BulletAreas);

    private SceneObject? _areaObject;

    public override void Start()
    {
        var data = State.Config!.BulletAreaData;
        var size = data?.Size ?? Vector3.Zero;
        _areaObject = new SceneObject(unit.World, "BulletArea") { Layer = BattleLayers.BulletAreas };
        // The forward axis is turned by the stored rotation: with rotation 0 and an offset of 2,
        // the box is centred 2 units along positive Z from the stored position. Without area data
        // the offset is 0.
        _areaObject.Transform.Position = State.Position + Vector3.UnitZ.RotateY(State.RotationY) * (data?.ForwardOffset ?? 0);
        _areaObject.Transform.EulerAngles = new(0, State.RotationY, 0);
        _areaObject.Add<BoxCollider>().Size = size;
        bulletProcessors.Add(this);

        var trigger = new SceneObject(unit.World, "BulletArea", _areaObject) { Layer = BattleLayers.Units };
        trigger.Add<UnitBulletAreaTrigger>().Init(State.Config.Effects, units, factory, unit);
        var collider = trigger.Add<BoxCollider>();
        collider.IsTrigger = true;
        collider.Size = size;
    }

    public override void Dispose()
    {
        bulletProcessors.Remove(this);
        _areaObject?.Destroy();
        base.Dispose();
    }

    void IBulletProcessor.Process(BulletData bullet, UnitNetwork shooter, ref float step)
    {
        if (!unit.Exists() || !unit.IsFriendly(shooter))
            return;
        // The ray reaches only as far as this step. Areas of other effects share the layer, so the
        // hit must belong to this model's own object.
        if (unit.World.Physics.Ray(bullet.Position, bullet.Direction, step, out var hit, LayerMask) && hit.Collider.SceneObject == _areaObject)
            bullet.Effects.AddRange(State.Config!.Effects);
    }
}
