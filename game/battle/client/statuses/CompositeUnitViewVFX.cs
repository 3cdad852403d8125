namespace Vortane.Core.Battle.Client;

/// <summary>Several visuals of one effect. Each ends in its own time, so the object that holds them stays.</summary>
public sealed class CompositeUnitViewVFX : UnitViewVFX
{
    [Authored] private UnitViewVFX?[] _nestedVfx = [];

    public override void Init(UnitEffectState? unitEffectState, BattleUnitView unitView)
    {
        base.Init(unitEffectState, unitView);
        foreach (var vfx in _nestedVfx)
            vfx.OrNull()?.Init(unitEffectState, unitView);
    }

    public override void Dispose()
    {
        foreach (var vfx in _nestedVfx)
            vfx.OrNull()?.Dispose();
    }

    public override void Remove()
    {
        foreach (var vfx in _nestedVfx)
            vfx.OrNull()?.Remove();
        base.Remove();
    }
}
