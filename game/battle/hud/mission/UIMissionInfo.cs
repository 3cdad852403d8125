/*
 * Fades a line of text in, holds it and fades it out, then deactivates its own object. With the
 * default times this takes 0.5 + 2 + 0.5 = 3 seconds.
 */
namespace Vortane.Core.UI.Mission;

/// <summary>Shows the names of the region and of the mission for a moment.</summary>
public sealed class UIMissionInfo : SceneComponent
{
    [Authored, Fill(From.Own)] private CanvasGroup _canvasGroup = null!;
    [Authored] private float _showTimeInSeconds = 0.5f;
    [Authored] private float _idleTimeInSeconds = 2;
    [Authored] private float _hideTimeInSeconds = 0.5f;
    [Authored, Fill(From.Own | From.Children)] private Text _missionText = null!;

    private Tween? _showing;

    public void Show(string regionName, string missionName)
    {
        _missionText.Content = $"{regionName} {missionName}";
        _canvasGroup.Alpha = 0;
        SceneObject.Active = true;
        // An earlier sequence still running would fade the same group and hide the object in the
        // middle of the new showing.
        _showing?.Kill();
        _showing = World.Tweens.Sequence()
            .Append(_canvasGroup.FadeTo(1, _showTimeInSeconds))
            .Wait(_idleTimeInSeconds)
            .Append(_canvasGroup.FadeTo(0, _hideTimeInSeconds))
            .OnEnd(() => SceneObject.Active = false);
    }
}
