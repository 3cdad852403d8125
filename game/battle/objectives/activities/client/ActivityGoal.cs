namespace Vortane.Core.Battle.Client.Activity;

/// <summary>One line of what an activity asks for.</summary>
public readonly record struct ActivityGoal(
    [field: Authored] string Title,
    [field: Authored("isMarkerEnabled")] bool EnableMarker,
    [field: Authored] Color MarkerBgColor,
    [field: Authored] Sprite? MarkerSprite);
