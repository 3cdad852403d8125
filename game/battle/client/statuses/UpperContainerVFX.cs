/*
 * Moves the visual to the origin of the view's UpperVfxContainer, which is the view's own
 * transform if none is authored.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>A visual above the unit's head.</summary>
public sealed class UpperContainerVFX : UnitViewVFX
{
    public override void Init(UnitEffectState? unitEffectState, BattleUnitView unitView)
    {
        Transform.SetParent(unitView.UpperVfxContainer, keepWorld: false);
        Transform.LocalPosition = Vector3.Zero;
    }
}
