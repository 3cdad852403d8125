namespace Engine;

/// <summary>
/// The data of a particle doesn't change after its creation. The window calculates its position and appearance from its
/// age.
/// </summary>
public struct Particle
{
    /// <summary>In the world or relative to the system, depending on the <see cref="ParticleSpace"/>.</summary>
    public Vector3 Position;

    public Vector3 Velocity;
    public double Born;
    public float Life;
    public float Size;
    public float Angle;
    public float Spin;
    public Color Color;
}
