namespace Vortane.Core.Battle.Shared;

/// <summary>
/// The base of objects that abilities create. When it reports that it is finished, its pool takes it back first; then
/// the code that made it is notified and removes it from the battle.
/// </summary>
public abstract class BattleObject<TSelf, TState> : NetComponent, IBattleObject<TSelf> where TSelf : class where TState : BattleObjectState<TSelf>
{
    [Authored, Fill(From.Own)] private NetObject _identity = null!;
    [Authored, Fill(From.Own)] private TState _state = null!;

    public event Action<IAutoReleased>? ReadyForRelease;
    public event Action<IDestroyable>? Destroyed;

    public NetObject Identity => _identity;

    public TState State => _state;

    public abstract EntityType Type { get; }

    IBattleObjectState<TSelf> IBattleObject<TSelf>.State => _state;

    SceneObject? ISceneObject.SceneObject => this.Exists() ? SceneObject : null;

    /// <summary>True on a host too. Known before the object itself is spawned.</summary>
    protected bool IsOnServer => World.Network.ServerActive;

    /// <summary>Whether this process shows the battle.</summary>
    protected bool IsSeen => World.Network.ClientActive;

    /// <summary>Ends the object: it goes back to its pool.</summary>
    public void Destroy() => InvokeReadyForRelease();

    public void InvokeReadyForRelease() => ReadyForRelease?.Invoke(this);

    public virtual void OnGet()
    {
    }

    public virtual void OnRelease()
    {
    }

    protected sealed override void WhenDestroyed()
    {
        OnDestroyed();
        Destroyed?.Invoke(this);
    }

    /// <summary>
    /// Ends the object when its lifetime is over. A client's copy stays until the server removes it: each machine counts the seconds a
    /// little differently.
    /// </summary>
    protected void Expire()
    {
        if (IsOnServer)
            Destroy();
    }

    /// <summary>Called when its scene object is being destroyed.</summary>
    protected virtual void OnDestroyed()
    {
    }
}
