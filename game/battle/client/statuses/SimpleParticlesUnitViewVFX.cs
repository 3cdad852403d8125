namespace Vortane.Core.Battle.Client;

/// <summary>Particles round the unit. The system has to be set up to destroy its object after the last particle.</summary>
public sealed class SimpleParticlesUnitViewVFX : UnitViewVFX
{
    [Authored, Fill(From.Own)] private ParticleSystem _particleSystem = null!;

    public override void Init(UnitEffectState? unitEffectState, BattleUnitView unitView)
    {
        base.Init(unitEffectState, unitView);
        _particleSystem.Transform.SetParent(unitView.Transform, keepWorld: true);
    }

    public override void Dispose()
    {
        if (SceneObject.ActiveInScene)
            _particleSystem.Stop();
        else
            Remove();
    }

    public override void Remove()
    {
        if (_particleSystem.Exists())
            _particleSystem.SceneObject.Destroy();
        base.Remove();
    }
}
