namespace Vortane.Core.Systems.Input.UI;

/// <summary>Takes the stick off the screen once the player has walked for a while with something else: then he knows his keys.</summary>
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
        // There a thumb needs it.
        if (World.Device.IsMobile || _walked >= LearningTime || _input.HeldMove == Vector2.Zero)
            return;
        _walked += World.Clock.Delta;
        if (_walked < LearningTime)
            return;
        _stick.CatchesPointer = false;
        _stick.FadeTo(0, FadeDuration);
    }
}
