namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Prepares a unit for each use: it can collect things, and its area for reviving is off.</summary>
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
