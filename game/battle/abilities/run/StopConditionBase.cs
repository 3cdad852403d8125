namespace Vortane.Core.Battle.Impact;

/// <summary>A reason to stop running. It is on an object that moves with the unit.</summary>
public abstract class StopConditionBase : SceneComponent
{
    public virtual void Configure(RunConfig config)
    {
    }

    public abstract bool IsTrue();

    /// <summary>Called after each check at which no condition was met.</summary>
    public virtual void Tick()
    {
    }

    /// <summary>Called when a run begins.</summary>
    public abstract void Init();

    public virtual void Deinit()
    {
    }
}
