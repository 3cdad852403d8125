namespace Vortane.Core.Battle;

/// <summary>An activity's state, writable for the server.</summary>
public interface IActivityState : IReadOnlyActivityState
{
    new event StateStatusChanged<IActivityState>? StatusChanged;

    void Init(ActivityConfig config);

    void SetActivated();

    void SetDeactivated();

    void SetCompleted();
}
