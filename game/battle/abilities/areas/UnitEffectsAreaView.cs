/*
 * Switches the area's model on or off when UnitEffectsArea resets.
 */
namespace Vortane.Core.Battle.Shared;

public sealed class UnitEffectsAreaView : SceneComponent
{
    [field: Authored] public SceneObject Model { get; private set; } = null!;

    public void SetActive(bool activity) => Model.Active = activity;
}
