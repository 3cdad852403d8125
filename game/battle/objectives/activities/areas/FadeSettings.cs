namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <summary>The opacity of an area when it is shown and when it is hidden.</summary>
public struct FadeSettings
{
    [field: Authored] public float UnfadedAlphaValue { get; set; }

    [field: Authored] public float FadedAlphaValue { get; set; }

    /// <summary>Seconds from one to the other.</summary>
    [field: Authored] public float Duration { get; set; }
}
