namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Of a unit that has nothing to shoot with.</summary>
public sealed class EmptyShootingLogic : IShootingLogic
{
    public event Action? OnShoot
    {
        add { }
        remove { }
    }

    public event Action? OnBeginAttack
    {
        add { }
        remove { }
    }

    public bool NeedFreeze => false;

    public bool InProcess => false;

    public void Tick(float deltaTime)
    {
    }
}
