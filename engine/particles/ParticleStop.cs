namespace Engine;

/// <summary>What a particle system does when a run is over.</summary>
public enum ParticleStop
{
    Nothing,
    Notify,

    /// <summary>Its object ends; for effects that no code keeps track of.</summary>
    Destroy,
}
