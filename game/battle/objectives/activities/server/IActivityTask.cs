namespace Vortane.Core.Battle.Server.Activity;

/// <summary>One task of an activity, as the server runs it.</summary>
public interface IActivityTask : IDisposable
{
    IReadOnlyActivityTaskState State { get; }

    void Activate();

    void Deactivate();

    void ResetProgress();
}

/// <inheritdoc/>
public interface IActivityTask<out TConfig> : IActivityTask where TConfig : ActivityTaskConfig
{
    new IReadOnlyActivityTaskState<TConfig> State { get; }
}
