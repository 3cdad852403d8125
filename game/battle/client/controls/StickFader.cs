namespace Vortane.Core.Systems.Input.UI;

/// <summary>Hides the stick when the player has walked for a while: the keys are known by then.</summary>
public sealed class StickFader : SceneComponent
{
    private const float LearningTime = 5, FadeDuration = 1;

    [Authored, Fill(From.Own)] private CanvasGroup _stick = null!;

    private PlayerInput _input = null!;
    private float _walked;

    [Inject]
    public void ComponentConstruct(PlayerInput input) => _input = input;

    protected override void Frame()
    {
        // On a touchscreen it is always needed.
        if (World.Device.IsMobile || _walked >= LearningTime || _input.HeldMove == Vector2.Zero)
            return;
        _walked += World.Clock.Delta;
        if (_walked < LearningTime)
            return;
        _stick.CatchesPointer = false;
        _stick.FadeTo(0, FadeDuration);
    }
}
