namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>A marking on the ground.</summary>
public interface IAffectZone
{
    void Activate();

    /// <summary>Ends with the wait, whether it is completed or cancelled.</summary>
    Task ActivateFor(TimeSpan duration);

    void Complete();

    void Cancel();
}
