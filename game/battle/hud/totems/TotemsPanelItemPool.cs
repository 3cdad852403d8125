/*
 * Pools the items of the totem panel: a new one is a copy of the authored template, and a
 * discarded one goes together with its whole scene object.
 */
namespace Vortane.Core.UI.Hud.TotemPanel;

public sealed class TotemsPanelItemPool : ScenePoolComponent<TotemsPanelItem>
{
    [Authored] public TotemsPanelItem Template = null!;

    protected override SceneObject GetTemplate() => Template.SceneObject;

    protected override TotemsPanelItem CreateObject(SceneObject template) => World.Copy(Template);

    protected override void DestroyObject(TotemsPanelItem poolObject) => poolObject.SceneObject.Destroy();
}
