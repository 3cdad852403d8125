namespace Engine;

/// <summary>
/// Fixed at its birth; where it is and how it looks follow from its age, which the window works out.
/// </summary>
public struct Particle
{
    /// <summary>In the world, or relative to the system, as its space says.</summary>
    public Vector3 Position;

    public Vector3 Velocity;
    public double Born;
    public float Life;
    public float Size;
    public float Angle;
    public float Spin;
    public Color Color;
}
