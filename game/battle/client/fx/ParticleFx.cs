namespace Vortane.Core.Battle.Client.FX;

/// <summary>An effect that lasts until its last particle has gone.</summary>
public sealed class ParticleFx : Fx
{
    [Authored, Fill(From.Own)] private ParticleSystem _particleSystem = null!;

    protected override void WhenCreated()
    {
        _particleSystem.OnStop = ParticleStop.Notify;
        _particleSystem.Stopped += InvokeReadyForRelease;
    }

    protected override void WhenDestroyed() => _particleSystem.Stopped -= InvokeReadyForRelease;
}
