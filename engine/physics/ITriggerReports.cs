namespace Engine;

/// <summary>
/// Implement this in components that have to know what enters and leaves a trigger. It is called for both colliders of
/// a pair, on the working components of their own object and of their body.
/// </summary>
public interface ITriggerReports
{
    /// <summary>Also called if a collider is switched on or grows while the other one is already there.</summary>
    void TriggerEntered(Collider other);

    /// <summary>
    /// Not called for objects that were disabled, deactivated or destroyed. Code that keeps a list has to check that
    /// itself.
    /// </summary>
    void TriggerLeft(Collider other);
}
