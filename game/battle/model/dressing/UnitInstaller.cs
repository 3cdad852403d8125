namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Lets a unit begin able to collect things and without a place to help it up, in every life of a pooled one.</summary>
public sealed class UnitInstaller : SceneComponent, IResettable
{
    [Authored, Fill(From.Own)] private UnitNetwork _unitNetwork = null!;

    public void Reset()
    {
        _unitNetwork.UnitCollectEnergyCapsule.Enable();
        _unitNetwork.UnitCollectLoot.Enable();
        _unitNetwork.ReanimationMechanic.Disable();
    }

    protected override void WhenCreated() => Reset();
}
