namespace Vortane.Core.Battle.Impact;

/// <summary>A reason to stop running. It is on an object that moves with the unit.</summary>
public abstract class StopConditionBase : SceneComponent
{
    public virtual void Configure(RunConfig config)
    {
    }

    public abstract bool IsTrue();

    /// <summary>The condition was not met; the run goes on.</summary>
    public virtual void Tick()
    {
    }

    /// <summary>A run begins.</summary>
    public abstract void Init();

    public virtual void Deinit()
    {
    }
}
