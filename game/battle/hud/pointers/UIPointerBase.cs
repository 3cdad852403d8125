namespace Vortane.Core.Features.Pointing;

/// <summary>
/// Leads the player to something outside the picture. Its tip points away from the centre of the screen; icon and frame
/// stay upright.
/// </summary>
public abstract class UIPointerBase : SceneComponent, IUIPointer, IPoolObject
{
    public static readonly int PulsationAnimationHash = Animator.HashOf("Pulsation");
    public static readonly int MessageAnimationHash = Animator.HashOf("Message");

    [Authored, Fill(From.Own)] private UISmoothActivator _smoothActivator = null!;

    /// <summary>The part that is moved and turned.</summary>
    [Authored] private UiRect _rectTransform = null!;

    [Authored] private Image _icon = null!;
    [Authored] private Image _background = null!;
    [Authored, Fill(From.Own)] private Animator _animator = null!;

    /// <summary>The part that stays upright.</summary>
    [Authored] private UiRect _frameLayout = null!;

    /// <summary>Pictures of effects, which must not be shown for the next target.</summary>
    [Authored] private Image[] _vfxLayout = [];

    [Authored] private bool _visibleInsideViewport;
    [Authored("kind")] private UIPointerType _type;

    private Color _defaultColor;

    /// <summary>Decides from which pool it is taken.</summary>
    public UIPointerType Type => _type;

    public virtual bool VisibleInsideViewport => _visibleInsideViewport;

    /// <summary>For a pointer whose target is on the screen: whether it can still be seen, although it isn't needed any more.</summary>
    internal bool IsFadingOut => !VisibleInsideViewport && IsSeen;

    internal bool IsSeen => _smoothActivator.CurrentAlpha > 0;

    protected Image Icon => _icon;

    protected Image Background => _background;

    protected Animator Animator => _animator;

    /// <summary>The icon of its template.</summary>
    protected Sprite? DefaultIcon { get; private set; }

    public virtual void SetParent(Transform? parent) => SceneObject.SetParent(parent?.SceneObject, keepWorld: false);

    public virtual void SetPositionAndRotation(Vector2 position, Quaternion rotation)
    {
        _rectTransform.Position = new Vector3(position, 0);
        _rectTransform.Rotation = rotation;
        _frameLayout.Rotation = Quaternion.Identity;
    }

    public virtual void SetInsideViewport(bool isInsideViewport) => UpdateVisible(isInsideViewport);

    public virtual void OnGet()
    {
        // If its target is on the screen, it must not flash up there.
        Get<CanvasGroup>()!.Alpha = 0;
        _smoothActivator.Activate();
        Transform.LocalScale = Vector3.One;
    }

    public virtual void OnRelease()
    {
        foreach (var picture in _vfxLayout)
            picture.Color = picture.Color.WithAlpha(0);
        _background.Color = _defaultColor.WithAlpha(1);
    }

    /// <summary>At once. It fades in again if it is needed.</summary>
    internal void Hide()
    {
        Get<CanvasGroup>()!.Alpha = 0;
        _smoothActivator.Deactivate();
    }

    protected override void WhenCreated()
    {
        _defaultColor = _background.Color;
        DefaultIcon = _icon.Sprite;
    }

    protected virtual void UpdateVisible(bool isInsideViewport)
    {
        var isVisible = !isInsideViewport || VisibleInsideViewport;
        if (isVisible == _smoothActivator.IsActive)
            return;
        if (isVisible)
            _smoothActivator.Activate(UpdateLayout);
        else
            _smoothActivator.Deactivate();
    }

    protected abstract void UpdateLayout();
}

/// <inheritdoc/>
/// <typeparam name="TData">What its owner tells it to show.</typeparam>
public abstract class UIPointerBase<TData> : UIPointerBase where TData : IUIPointerData
{
    private TData _data = default!;

    public TData Data
    {
        get => _data;
        set
        {
            _data = value;
            UpdateLayout();
        }
    }

    public override void OnRelease()
    {
        base.OnRelease();
        _data = default!;
    }
}
