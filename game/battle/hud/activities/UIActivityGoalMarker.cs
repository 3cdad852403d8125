namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>The sign beside a goal, the same as in the battle.</summary>
public sealed class UIActivityGoalMarker : SceneComponent
{
    [field: Authored] public Image MarkerImage { get; set; } = null!;

    [field: Authored] public Image MarkerBgImage { get; set; } = null!;
}
