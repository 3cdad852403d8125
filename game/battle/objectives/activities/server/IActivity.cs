namespace Vortane.Core.Battle.Server.Activity;

/// <summary>Tasks that belong together, as the server runs them.</summary>
public interface IActivity
{
    IReadOnlyActivityState State { get; }

    /// <summary>Begins all tasks, in their order. Not again before it is deactivated.</summary>
    void Activate();

    void Deactivate();

    /// <summary>Forgets what the tasks have reached. One that is complete stays so.</summary>
    void ResetProgress();
}
