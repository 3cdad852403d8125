namespace Vortane.Infrastructure;

/// <summary>Several particle systems that make one effect. Sizes and collisions are set relative to their original values.</summary>
public sealed class ParticleSystemEmitter : SceneComponent, INormalised
{
    [Authored] private ParticleSystem[] _particleSystems = [];

    /// <summary>When set, content need not list the systems: all those on the object and below are used.</summary>
    [Authored] private bool _autoAttachSystems;

    /// <summary>In the order of the systems; made before the first of them is changed.</summary>
    private ParticleSystemDataCache[]? _dataCache;

    private ParticleSystemDataCache[] DataCache => _dataCache ??= [.. _particleSystems.Select(system => new ParticleSystemDataCache(system))];

    public void Emit(int count)
    {
        foreach (var system in _particleSystems)
            system.Emit(count);
    }

    [Callable]
    public void Play()
    {
        foreach (var system in _particleSystems)
            system.Play();
    }

    [Callable]
    public void Stop()
    {
        foreach (var system in _particleSystems)
            system.Stop();
    }

    /// <summary>Calls add up: each one fades the result of the one before.</summary>
    public void MultiplyAlpha(float alphaMult)
    {
        foreach (var system in _particleSystems)
            system.StartColor = system.StartColor.WithAlpha(system.StartColor.A * alphaMult);
    }

    public void SetSizeMultiplier(float multiplier)
    {
        for (var i = 0; i < _particleSystems.Length; i++)
            _particleSystems[i].StartSize = DataCache[i].Size * multiplier;
    }

    public void SetStartSpeed(float speed)
    {
        foreach (var system in _particleSystems)
            system.StartSpeed = new Vector2(speed);
    }

    public void SetCollidesWithMask(LayerMask collidesWith)
    {
        // A copy that was never active has not stored its original masks yet.
        _ = DataCache;
        foreach (var system in _particleSystems)
            system.CollidesWith = collidesWith;
    }

    public void ResetCollidesWithMask()
    {
        for (var i = 0; i < _particleSystems.Length; i++)
            _particleSystems[i].CollidesWith = DataCache[i].CollidesWith;
    }

    void INormalised.Normalise(string address)
    {
        if (_autoAttachSystems)
            _particleSystems = [.. SceneObject.GetAllBelow<ParticleSystem>(inactive: true)];
    }

    protected override void WhenCreated() => _ = DataCache;
}
