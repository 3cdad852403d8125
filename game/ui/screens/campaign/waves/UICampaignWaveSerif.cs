namespace Vortane.Core.UI.Screens;

/// <summary>The mark of a wave on the progress bar.</summary>
public sealed class UICampaignWaveSerif : SceneComponent
{
    [Authored, Fill(From.Own)] private Image _image = null!;
    [Authored] private Color _notCompletedColor = Color.White;
    [Authored] private Color _completedColor = new(1, 0.85f, 0.12f);

    public void SetCompleted(bool isCompleted) => _image.Color = isCompleted ? _completedColor : _notCompletedColor;
}
