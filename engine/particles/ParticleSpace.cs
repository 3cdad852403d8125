namespace Engine;

/// <summary>The coordinates in which particles move.</summary>
public enum ParticleSpace
{
    /// <summary>Those of the system's object: particles move, rotate and scale with it.</summary>
    Local,
    World,
}
