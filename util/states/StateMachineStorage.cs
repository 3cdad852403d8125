/*
 * Holds the present state and shows its type name on a scene object that is kept through scene
 * loads.
 */
using Engine;

namespace Corestone.Runtime.FSM;

/// <inheritdoc/>
public class StateMachineStorage : IStateMachineStorage
{
    /// <summary>Its name shows the present state, for developers who look at the scene.</summary>
    private readonly SceneObject _infoObject;
    private IExitableState? _currentState;

    public StateMachineStorage(World world)
    {
        _infoObject = new SceneObject(world, "State Machine");
        world.Scenes.KeepThroughLoads(_infoObject);
    }

    public virtual event Action<IExitableState>? CurrentStateChanged;

    [DisallowNull]
    public virtual IExitableState? CurrentState
    {
        get => _currentState;
        set
        {
            _currentState = value;
            // Once the object is gone, only the label is skipped.
            if (_infoObject.Exists())
                _infoObject.Name = $"State Machine: [{value.GetType().Name}]";
            // Setting the same state again also raises this; CurrentState already returns the new
            // value.
            CurrentStateChanged?.Invoke(value);
        }
    }
}
