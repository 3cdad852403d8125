namespace Engine;

/// <summary>What the particles in flight are fixed to.</summary>
public enum ParticleSpace
{
    /// <summary>The system's object: they turn, move and scale with it.</summary>
    Local,
    World,
}
