namespace Vortane.Infrastructure;

/// <summary>What an emitter remembers of a system as content has made it.</summary>
/// <param name="Size">The smallest and the largest start size.</param>
public readonly record struct ParticleSystemDataCache(Vector2 Size, LayerMask CollidesWith)
{
    public ParticleSystemDataCache(ParticleSystem particleSystem) : this(particleSystem.StartSize, particleSystem.CollidesWith)
    {
    }
}
