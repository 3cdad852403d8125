using Engine;

namespace Corestone.Runtime.FSM;

/// <summary>A state that is a component in a scene.</summary>
public abstract class SceneState : SceneComponent, IState
{
    public abstract Task EnterAsync();

    public abstract Task ExitAsync();
}

/// <inheritdoc cref="SceneState"/>
public abstract class SceneState<TArg> : SceneComponent, IState<TArg>
{
    public abstract Task EnterAsync(TArg arg);

    public abstract Task ExitAsync();
}
