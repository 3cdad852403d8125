/*
 * Puts a pointer on a transform, with an icon looked up by area Id and one colour for all; removal
 * needs the same transform again.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <inheritdoc/>
public sealed class AreaMarkerPanel(UIPointerFacade pointerFacade, IAreaDataProvider<Sprite> spriteProvider, Color color) : IAreaMarkerPanel
{
    public void Add(string id, Transform transform) =>
        pointerFacade.CreatePointer(transform, new UIPointerData { Icon = spriteProvider.Get(id), Color = color });

    public void Remove(Transform transform) => pointerFacade.RemovePointer(transform);
}
