/*
 * Hangs copies of a fire template on random bones of the unit. Dispose lets them die down slowly
 * if this object is active in the scene, while Remove destroys them at once. The fires hang on the
 * unit's bones, not below this object, so they have to be destroyed one by one; DieDown therefore
 * ends in Remove.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>Fire on the limbs, which goes out slowly.</summary>
public sealed class BonesBurnViewVFX : UnitViewVFX
{
    private const int FewestFires = 5, MostFires = 7;

    /// <summary>In seconds: how long it burns on, then smokes, then fades.</summary>
    private const float BurnOn = 4, Smoke = 10, Leave = 10;

    [Authored] private ParticleSystem _particleSystemTemplate = null!;

    private readonly List<ParticleSystem> _particleSystems = [];

    public override void Init(UnitEffectState? unitEffectState, BattleUnitView unitView)
    {
        base.Init(unitEffectState, unitView);
        foreach (var renderer in unitView.Renderers)
        {
            var bones = renderer.Parts;
            // The upper bound is exclusive, so each renderer gets 5 to 7 fires. A bone can be
            // drawn more than once, and a renderer without parts gets none.
            for (var left = World.Sparks.Range(FewestFires, MostFires + 1); left > 0 && bones.Count > 0; left--)
            {
                var fire = World.Copy(_particleSystemTemplate, bones[World.Sparks.Range(0, bones.Count)].Bone);
                fire.Transform.LocalPosition = Vector3.Zero;
                fire.SceneObject.Active = true;
                _particleSystems.Add(fire);
            }
        }
    }

    public override void Dispose()
    {
        if (SceneObject.ActiveInScene)
            this.Run(DieDown);
        else
            base.Dispose();
    }

    public override void Remove()
    {
        foreach (var fire in _particleSystems)
            fire.OrNull()?.SceneObject.Destroy();
        _particleSystems.Clear();
        base.Remove();
    }

    private async Task DieDown(CancellationToken token)
    {
        // The fires are stopped after 4 seconds and destroyed 20 seconds later, 24 in all.
        await Wait.Seconds(BurnOn, token);
        foreach (var fire in _particleSystems)
            fire.OrNull()?.Stop();
        await Wait.Seconds(Smoke, token);
        await Wait.Seconds(Leave, token);
        Remove();
    }
}
