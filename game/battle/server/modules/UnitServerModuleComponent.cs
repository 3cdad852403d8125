namespace Vortane.Core.Battle.Server;

/// <summary>A part of a unit's server module. It has a unit from <see cref="OnInit"/> until after <see cref="OnDeinit"/>.</summary>
public abstract class UnitServerModuleComponent : ObjectModuleComponent<UnitNetwork>
{
    /// <summary>Null before <see cref="OnInit"/> and after <see cref="OnDeinit"/>.</summary>
    protected UnitNetwork? Unit { get; private set; }

    /// <summary>Subscriptions to its unit, which end when the unit is released.</summary>
    protected Subscriptions Subscriptions { get; } = new();

    public sealed override void Init(UnitNetwork obj)
    {
        if (!SideGuards.CheckServer(this))
            return;
        Unit = obj;
        OnInit(obj);
    }

    public sealed override void Deinit()
    {
        if (!SideGuards.CheckServer(this))
            return;
        Subscriptions.Dispose();
        OnDeinit();
        Unit = null;
    }

    protected abstract void OnInit(UnitNetwork unit);

    protected virtual void OnDeinit()
    {
    }
}
