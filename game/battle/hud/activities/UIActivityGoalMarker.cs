namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>The sign beside a goal, as it stands in the battle too.</summary>
public sealed class UIActivityGoalMarker : SceneComponent
{
    [field: Authored] public Image MarkerImage { get; set; } = null!;

    [field: Authored] public Image MarkerBgImage { get; set; } = null!;
}
