namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>The state of a unit that can act freely.</summary>
public sealed class StubState : IBehaviourState
{
    public static readonly StubState Default = new();

    private StubState()
    {
    }

    public void Enter()
    {
    }

    public void Exit()
    {
    }
}
