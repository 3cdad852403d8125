namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>One kind of behaviour of an AI.</summary>
public abstract class UnitAIState(UnitAIData data)
{
    protected UnitAIData Data { get; } = data;

    protected UnitNetworkInput Input => Data.Unit.UnitNetworkInput;

    protected float Now => (float)Data.World.Clock.Now;

    /// <summary>Called in each fixed step.</summary>
    public abstract void Update(float deltaTime);

    public virtual void OnEnter()
    {
    }

    public virtual void OnExit()
    {
    }

    protected void Stop()
    {
        if (Data.Unit.UnitNetworkState.IsInitialized)
            Input.Move = Vector2.Zero;
    }
}
