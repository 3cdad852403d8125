namespace Vortane.Core.Battle;

/// <summary>How far an activity has come, as everybody may see it.</summary>
public interface IReadOnlyActivityState
{
    event StateStatusChanged<IReadOnlyActivityState>? StatusChanged;

    ActivityStatus Status { get; }

    /// <summary>There once the activity is made.</summary>
    ActivityConfig Config { get; }
}
