namespace Vortane.Core.UI;

/// <summary>A bar panel that is a component in a scene. Its items are below the rectangle of its own object.</summary>
public class SceneUIBarPanel<TBar> : SceneComponent, IUIBarPanel<TBar> where TBar : IUIBarPanelItem
{
    [Authored, Fill(From.Own)] private UiRect? _transform;

    private UIBarPanel<TBar>? _panel;
    private ILogger<SceneUIBarPanel> _logger = null!;

    public new UiRect Transform => _transform ??= (UiRect)base.Transform;

    SceneObject? ISceneObject.SceneObject => Transform.SceneObject;

    [Inject]
    public void ComponentConstruct(ILogger<SceneUIBarPanel> logger) => _logger = logger;

    public void Remove(TBar item, Action removedCallback) => _panel?.Remove(item, removedCallback);

    /// <summary>Can be called before the component has been created.</summary>
    public void Add(TBar item) => (_panel ??= CreateBarPanel()).Add(item);

    public void Remove(TBar item) => _panel?.Remove(item);

    public bool Contains(TBar item)
    {
        if (_panel is not null)
            return _panel.Contains(item);
        _logger.LogError("_panel is null!");
        return false;
    }

    protected override void WhenCreated() => _panel ??= CreateBarPanel();

    private UIBarPanel<TBar> CreateBarPanel() => new(new UIPanel<TBar>(Transform));
}

/// <summary>For items of any kind.</summary>
public sealed class SceneUIBarPanel : SceneUIBarPanel<IUIBarPanelItem>;
