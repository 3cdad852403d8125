namespace Vortane.Core.Battle.Client.Activity;

/// <summary>Pointers to marked objects that are outside the screen.</summary>
public static class TargetMarkerPointers
{
    public static void CreatePointer(this UIPointerFacade pointers, TargetMarkerComponent marker) => pointers.CreatePointer(marker.MarkerPoint, new UIPointerData
    {
        Icon = marker.Icon,
        Color = marker.BackgroundColor,
        Pulsation = marker.AnimationIsOn,
    });
}
