namespace Vortane.Infrastructure;

/// <summary>Runs routines for code that has no scene object of its own, or must outlive it.</summary>
public sealed class RoutineStarter : SceneComponent
{
    /// <summary>The last one that was created.</summary>
    public static RoutineStarter I => World.Current.Slot<Slot>().Starter
        ?? throw new InvalidOperationException($"No {nameof(RoutineStarter)} was created yet. Put one into a scene that is always loaded.");

    public Routine Execute(Func<CancellationToken, Task> routine) => this.Run(routine);

    public void Break(Routine routine) => routine.Stop();

    /// <summary>Runs the action after so many seconds of real time.</summary>
    public void Invoke(Action? action, float delay) => Execute(async token =>
    {
        await Wait.RealSeconds(delay, token);
        action?.Invoke();
    });

    protected override void WhenCreated() => World.Slot<Slot>().Starter = this;

    private sealed class Slot
    {
        public RoutineStarter? Starter;
    }
}
