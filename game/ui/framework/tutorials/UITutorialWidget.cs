namespace Vortane.Core.UI.Tutorial;

/// <summary>A display that a lesson shows over the game. It also fades while the game is paused.</summary>
public class UITutorialWidget : SceneComponent
{
    private const float FadeDuration = 0.3f;

    [Authored, Fill(From.Own)] private CanvasGroup _canvasGroup = null!;

    public void Show()
    {
        SceneObject.Active = true;
        FadeTo(1);
    }

    public void Hide() => FadeTo(0).OnEnd(() => SceneObject.Active = false);

    private Tween FadeTo(float alpha)
    {
        World.Tweens.KillAll(_canvasGroup);
        return _canvasGroup.FadeTo(alpha, FadeDuration).Unscaled().TiedTo(SceneObject);
    }
}
