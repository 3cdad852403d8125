/*
 * Shows or hides a lightning's model and spawns its hit effect.
 */
namespace Vortane.Core.Battle.Shared;

public sealed class ChainLightningView : SceneComponent
{
    [field: Authored] public SceneObject Model { get; private set; } = null!;

    /// <summary>It removes itself.</summary>
    [field: Authored] public SceneObject? ExplodeVfxTemplate { get; private set; }

    public void SetActive(bool isActive) => Model.Active = isActive;

    /// <summary>
    /// The copy gets no parent, so hiding the lightning does not hide the effect too.
    /// </summary>
    public void SpawnHitVfx()
    {
        if (ExplodeVfxTemplate is not null)
            World.Copy(ExplodeVfxTemplate, null, new Pose(Transform.Position, Quaternion.Identity));
    }
}
