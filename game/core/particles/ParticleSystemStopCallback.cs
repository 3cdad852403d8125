namespace Vortane.Infrastructure;

/// <summary>Raises an event when a particle system has stopped. The system has to be set up to send that message.</summary>
public sealed class ParticleSystemStopCallback : SceneComponent
{
    /// <summary>The one on the same object unless it is set.</summary>
    [Authored] public ParticleSystem? System;

    [Authored] public SceneEvent<ParticleSystemStopCallback> Stopped = new();

    protected override void WhenCreated()
    {
        System ??= Get<ParticleSystem>() ?? throw new InvalidOperationException($"{this} needs a {nameof(ParticleSystem)} on its object.");
        System.Stopped += OnParticleSystemStopped;
    }

    private void OnParticleSystemStopped() => Stopped.Invoke(this);
}
