namespace Vortane.Core.Battle;

/// <summary>The progress of an activity, read-only.</summary>
public interface IReadOnlyActivityState
{
    event StateStatusChanged<IReadOnlyActivityState>? StatusChanged;

    ActivityStatus Status { get; }

    /// <summary>Set as soon as the activity is created.</summary>
    ActivityConfig Config { get; }
}
