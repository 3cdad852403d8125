namespace Engine;

/// <summary>What a particle system does when it has finished.</summary>
public enum ParticleStop
{
    Nothing,
    Notify,

    /// <summary>Destroys its object, for effects that no code keeps track of.</summary>
    Destroy,
}
