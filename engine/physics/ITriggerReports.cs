namespace Engine;

/// <summary>
/// For components that want to know what enters and leaves a trigger. Both colliders of a pair report, to the working
/// components on their own object and on that of their body.
/// </summary>
public interface ITriggerReports
{
    /// <summary>Comes anew when a collider is switched on, or grows, over something that stands there.</summary>
    void TriggerEntered(Collider other);

    /// <summary>Never for what has been disabled, deactivated or destroyed: code that keeps a list has to check that itself.</summary>
    void TriggerLeft(Collider other);
}
