namespace Vortane.Core.Battle.Client;

/// <summary>
/// Shows an area that gives effects to the bullets flying through it. A ball flies to its place, where the area opens.
/// Both are in the world, not on the unit.
/// </summary>
public sealed class BulletAreaViewVFX : UnitViewVFX
{
    [Authored] private Transform _areaView = null!;
    [Authored] private Transform _ballView = null!;

    /// <summary>The ball's height over the time in seconds.</summary>
    [Authored] private Curve _ballAnimation = new();

    public override void Init(UnitEffectState? unitEffectState, BattleUnitView unitView)
    {
        base.Init(unitEffectState, unitView);
        if (unitEffectState is null)
            return;
        _areaView.SetParent(null, keepWorld: true);
        _areaView.SetPose(PlaceAt(0, 1), Angles.FromEuler(new Vector3(0, unitEffectState.RotationY, 0)));
        this.Run(FlyBall);
    }

    public override void Dispose() => Remove();

    public override void Remove()
    {
        Destroy(_areaView);
        Destroy(_ballView);
        base.Remove();
    }

    private static void Destroy(Transform part)
    {
        if (part.Exists())
            part.SceneObject.Destroy();
    }

    private async Task FlyBall(CancellationToken token)
    {
        _ballView.SetParent(null, keepWorld: true);
        var end = _ballAnimation.EndTime;
        for (var passed = 0f; passed < end; passed += World.Clock.Delta)
        {
            _ballView.Position = PlaceAt(_ballAnimation.At(passed), passed / end);
            await Wait.EndOfFrame(token);
        }

        _ballView.SceneObject.Active = false;
        _areaView.SceneObject.Active = true;
    }

    /// <param name="part">The share of the way from where the effect was cast.</param>
    private Vector3 PlaceAt(float height, float part)
    {
        var offset = UnitEffectState!.Config?.BulletAreaData?.ForwardOffset ?? 0;
        return UnitEffectState.Position + new Vector3(0, height, offset * part).RotateY(UnitEffectState.RotationY);
    }
}
