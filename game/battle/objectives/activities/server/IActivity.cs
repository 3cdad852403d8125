namespace Vortane.Core.Battle.Server.Activity;

/// <summary>Tasks that belong together, as the server runs them.</summary>
public interface IActivity
{
    IReadOnlyActivityState State { get; }

    /// <summary>Begins all tasks, in their order. It must be deactivated before the next call.</summary>
    void Activate();

    void Deactivate();

    /// <summary>Resets the progress of the tasks. Completed tasks stay completed.</summary>
    void ResetProgress();
}
