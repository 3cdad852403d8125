/*
 * Sets the image's fill to the inherited elapsed share, so 3 of 12 seconds give 0.25, and clearing
 * empties it.
 */
namespace Vortane.Core.UI.Input.Reload;

/// <summary>A picture that fills up.</summary>
public sealed class UIButtonCooldownProgressBar : UICooldownComponent
{
    [Authored, Fill(From.Own | From.Children)] private Image _progressImage = null!;

    protected override void OnDataUpdated() => _progressImage.Fill = Progress;

    protected override void OnDataCleared() => _progressImage.Fill = 0;
}
