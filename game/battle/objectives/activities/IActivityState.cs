namespace Vortane.Core.Battle;

/// <summary>An activity's state as the server leads it.</summary>
public interface IActivityState : IReadOnlyActivityState
{
    new event StateStatusChanged<IActivityState>? StatusChanged;

    void Init(ActivityConfig config);

    void SetActivated();

    void SetDeactivated();

    void SetCompleted();
}
