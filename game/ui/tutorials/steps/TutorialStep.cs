namespace Vortane.Core;

/// <summary>
/// A step of the lessons. It waits for something to happen in the game and shows meanwhile what to do; it never does it
/// itself. A step runs once: the next run of the lessons uses a new copy.
/// </summary>
public abstract class TutorialStep : SceneComponent
{
    protected TutorialService TutorialService { get; private set; } = null!;

    public TutorialStepState State { get; set; }

    [Inject]
    public void ComponentConstructor(TutorialService tutorialService) => TutorialService = tutorialService;

    /// <summary>Starts it as a routine of its own object.</summary>
    public void Run() => this.Run(RunAsync);

    public async Task RunAsync(CancellationToken token)
    {
        State = TutorialStepState.Running;
        SceneObject.Active = true;
        try
        {
            await Execute(token);
        }
        catch (Exception failure) when (!token.IsCancellationRequested)
        {
            World.Log.Exception(failure, $"{this} has failed, so the lessons end for this time.");
            (GetAbove<TutorialRunner>() ?? this).SceneObject.Active = false;
            return;
        }

        End();
        SceneObject.Active = false;
    }

    /// <summary>Ends when the player has done what the step is about.</summary>
    protected abstract Task Execute(CancellationToken token);

    /// <summary>Removes its displays and subscriptions. Also called for a step that was cancelled, or never ran.</summary>
    protected virtual void Release() { }

    protected override void WhenDisabled() => End();

    /// <summary>Never completes in the same frame.</summary>
    protected static async Task WaitUntilMainThread(Func<bool> predicate, CancellationToken token)
    {
        await Wait.NextFrame(token);
        await Wait.Until(predicate, token);
    }

    /// <inheritdoc cref="WaitUntilMainThread"/>
    protected static Task WaitWhileMainThread(Func<bool> predicate, CancellationToken token) => WaitUntilMainThread(() => !predicate(), token);

    private void End()
    {
        if (State == TutorialStepState.Complete)
            return;
        State = TutorialStepState.Complete;
        Release();
    }
}
