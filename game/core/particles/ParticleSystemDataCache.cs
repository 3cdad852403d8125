namespace Vortane.Infrastructure;

/// <summary>The original values of a particle system, as content has set them.</summary>
/// <param name="Size">The smallest and the largest start size.</param>
public readonly record struct ParticleSystemDataCache(Vector2 Size, LayerMask CollidesWith)
{
    public ParticleSystemDataCache(ParticleSystem particleSystem) : this(particleSystem.StartSize, particleSystem.CollidesWith)
    {
    }
}
