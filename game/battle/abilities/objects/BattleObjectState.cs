/*
 * Turns the start and stop callbacks of server and client into one flag, with an event when it
 * becomes true.
 */
namespace Vortane.Core.Battle.Shared;

/// <inheritdoc cref="IBattleObjectState{TObject}"/>
public abstract class BattleObjectState<TObject> : NetComponent, IBattleObjectState<TObject> where TObject : class
{
    private TObject? _object;

    public event Action<TObject>? Initialized;

    public bool IsInitialized { get; private set; }

    /// <summary>The object that this state belongs to.</summary>
    protected TObject Object => _object ??= Get<TObject>() ?? throw new InvalidOperationException($"{this} needs a {typeof(TObject).Name} on its object.");

    public void SetInitialized(bool status)
    {
        // Where server and client both start on one copy, the second call ends here, so
        // Initialized is raised once. The first stop then clears the flag for both.
        if (IsInitialized == status)
            return;
        IsInitialized = status;
        if (status)
            Initialized?.Invoke(Object);
    }

    protected override void WhenServerStarts() => SetInitialized(true);

    protected override void WhenServerStops() => SetInitialized(false);

    protected override void WhenClientStarts() => SetInitialized(true);

    protected override void WhenClientStops() => SetInitialized(false);
}
