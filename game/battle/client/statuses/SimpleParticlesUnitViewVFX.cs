namespace Vortane.Core.Battle.Client;

/// <summary>Particles round the unit. It ends with its last particle.</summary>
public sealed class SimpleParticlesUnitViewVFX : UnitViewVFX
{
    [Authored, Fill(From.Own)] private ParticleSystem _particleSystem = null!;

    /// <summary>
    /// Its unit's view uses it again for the next effect of this kind: at its end it is only switched off, not destroyed.
    /// </summary>
    public bool IsKept { get; set; }

    public override void Init(UnitEffectState? unitEffectState, BattleUnitView unitView)
    {
        base.Init(unitEffectState, unitView);
        _particleSystem.Transform.SetParent(unitView.Transform, keepWorld: true);
        // Particles with an object of their own are still off if they are used again.
        _particleSystem.SceneObject.Active = true;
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
            End(_particleSystem.SceneObject);
        if (this.Exists())
            End(SceneObject);
    }

    protected override void WhenCreated()
    {
        _particleSystem.OnStop = ParticleStop.Notify;
        _particleSystem.Stopped += Remove;
    }

    protected override void WhenDestroyed() => _particleSystem.Stopped -= Remove;

    private void End(SceneObject part)
    {
        if (IsKept)
            part.Active = false;
        else
            part.Destroy();
    }
}
