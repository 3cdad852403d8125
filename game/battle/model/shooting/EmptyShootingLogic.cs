/*
 * Stands in as shooting logic that never fires: subscribers are accepted but not stored, so
 * callers can attach and detach without a special case.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>For a unit without a range weapon.</summary>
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
