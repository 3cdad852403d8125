/*
 * Starts tracking a totem's health and points to its place when it appears, and undoes both when
 * it is removed or the observer is disposed.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Shows the player the position and the health of each totem.</summary>
public sealed class TotemCollectionObserver(ITotemsPanel hpPanel, UIPointerFacade pointerFacade) : CollectionObserver<ITotem>
{
    protected override void OnAdded(ITotem totem)
    {
        hpPanel.TrackTotemHp(totem);
        // A totem without a scene object gets the health display but no pointer.
        if (totem.SceneObject is { } place)
            pointerFacade.CreatePointer(place.Transform, UIPointerType.Totem);
    }

    protected override void OnRemoved(ITotem totem)
    {
        hpPanel.UntrackTotemHp(totem);
        // The pointer is found by the same transform that it was created with.
        if (totem.SceneObject is { } place)
            pointerFacade.RemovePointer(place.Transform);
    }
}
