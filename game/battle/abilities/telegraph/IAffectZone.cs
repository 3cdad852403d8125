namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>A marking on the ground.</summary>
public interface IAffectZone
{
    void Activate();

    /// <summary>Shows the marking for a time. The task ends when the marking is completed or cancelled.</summary>
    Task ActivateFor(TimeSpan duration);

    void Complete();

    void Cancel();
}
