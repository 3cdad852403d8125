namespace Vortane.Infrastructure;

/// <summary>
/// Shows short effects at given points with a fixed set of particle systems, one after the other. One whose turn comes
/// while it still plays moves on to the new point.
/// </summary>
public sealed class ParticleSystemLocalPool : SceneComponent
{
    [Authored] private ParticleSystemStopCallback[] _particleSystems = [];

    private int _currentIndex;

    /// <param name="isLocal">
    /// True: the position is relative to the pool, and the effect moves with it. False: the effect stays in the world.
    /// </param>
    public void Play(Vector3 position, bool isLocal)
    {
        SetupSystem(_particleSystems[_currentIndex], position, isLocal);
        _currentIndex = (_currentIndex + 1) % _particleSystems.Length;
    }

    protected override void WhenCreated()
    {
        foreach (var system in _particleSystems)
        {
            system.Stopped.Add(OnSystemStopped);
            ResetSystem(system);
        }
    }

    private void SetupSystem(ParticleSystemStopCallback system, Vector3 position, bool isLocal)
    {
        system.SceneObject.SetParent(isLocal ? SceneObject : null, keepWorld: true);
        system.Transform.LocalPosition = position;
        system.SceneObject.Active = true;
    }

    private void OnSystemStopped(ParticleSystemStopCallback system)
    {
        // An effect in the world may outlive its pool.
        if (this.Exists())
            ResetSystem(system);
        else
            system.SceneObject.Destroy();
    }

    private void ResetSystem(ParticleSystemStopCallback system)
    {
        system.SceneObject.SetParent(SceneObject, keepWorld: true);
        system.Transform.LocalPosition = Vector3.Zero;
        system.SceneObject.Active = false;
    }
}
