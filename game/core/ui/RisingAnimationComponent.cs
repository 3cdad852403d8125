namespace Vortane.Infrastructure;

/// <summary>
/// Lets an element of a layout grow from nothing to the size of what it shows, and shrink again, so that its neighbours
/// make room smoothly. An inactive object has its new size at once, and no callback is called.
/// </summary>
public sealed class RisingAnimationComponent : SceneComponent
{
    /// <summary>What the element shows; its size is the full one.</summary>
    [Authored] private UiRect _visualRectTransform = null!;

    /// <summary>The component's own rectangle unless it is set.</summary>
    [Authored] private UiRect? _rectTransform;

    /// <summary>The one on the same object unless it is set.</summary>
    [Authored] private LayoutElement? _layoutElement;

    /// <summary>Seconds.</summary>
    [Authored] private float animationDuration = 1;

    private Routine? _animationRoutine;

    /// <summary>The size at the end of the last animation.</summary>
    private Vector2 _end;

    private UiRect RectTransform => _rectTransform ??= (UiRect)Transform;

    private LayoutElement LayoutElement => _layoutElement ??= Get<LayoutElement>()
        ?? throw new InvalidOperationException($"{this} needs a {nameof(Engine.LayoutElement)} on its object.");

    public void Show(Action? onComplete = null)
    {
        if (this.Exists())
            Animate(Vector2.Zero, _visualRectTransform.Size, onComplete);
    }

    public void Hide(Action? onComplete = null)
    {
        if (this.Exists())
            Animate(RectTransform.Size, Vector2.Zero, onComplete);
    }

    protected override void WhenDisabled()
    {
        // This has cancelled the animation.
        if (_animationRoutine is not null)
            SetSize(_end);
    }

    private void Animate(Vector2 start, Vector2 end, Action? onComplete)
    {
        _animationRoutine?.Stop();
        _end = end;
        if (!SceneObject.ActiveInScene)
        {
            SetSize(end);
            return;
        }

        _animationRoutine = this.Run(async token =>
        {
            for (var elapsed = 0f; elapsed < animationDuration; elapsed += World.Clock.Delta)
            {
                SetSize(Vector2.Lerp(start, end, elapsed / animationDuration));
                await Wait.NextFrame(token);
            }

            SetSize(end);
            onComplete?.Invoke();
        });
    }

    private void SetSize(Vector2 size)
    {
        LayoutElement.PreferredHeight = size.Y;
        LayoutElement.PreferredWidth = size.X;
    }
}
