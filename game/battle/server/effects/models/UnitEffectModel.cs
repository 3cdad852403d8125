namespace Vortane.Core.Battle.Server.Systems.UnitEffect;

/// <summary>A status effect in action. The base class only lets it expire.</summary>
public class UnitEffectModel(UnitEffectState state) : IDisposable
{
    public UnitEffectState State { get; } = state;

    public bool IsEffectExpired => CurrentTime > State.EndTime;

    public bool IsEffectDone => IsEffectExpired || IsEffectInterrupted;

    /// <summary>On the battle's clock.</summary>
    protected float CurrentTime { get; private set; }

    /// <summary>Whether it ends before its time.</summary>
    public virtual bool IsEffectInterrupted => false;

    /// <summary>Called when the unit has got the effect.</summary>
    public virtual void Start()
    {
    }

    /// <summary>Called when the unit has lost the effect.</summary>
    public virtual void Dispose() => GC.SuppressFinalize(this);

    /// <param name="time">On the battle's clock.</param>
    public void Tick(float time)
    {
        CurrentTime = time;
        OnTick();
    }

    protected virtual void OnTick()
    {
    }
}
