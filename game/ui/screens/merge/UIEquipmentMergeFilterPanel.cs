/*
 * Creates one toggle per equipment type, next to an authored one for all types, and raises
 * FilterChanged with the type of the toggle switched on. The panel doesn't filter anything itself;
 * listeners apply the type.
 */
namespace Vortane.Core.UI.Screens;

/// <summary>Chooses the kind of equipment that is listed.</summary>
public sealed class UIEquipmentMergeFilterPanel : SceneComponent
{
    [Authored] private UIEquipmentMergeFilterToggle _toggleTemplate = null!;
    [Authored] private UiRect _togglesParent = null!;
    [Authored] private CheckGroup _toggleGroup = null!;
    [Authored] private UIEquipmentMergeFilterToggle _allTypesToggle = null!;
    [Authored] private EquipmentTypeSpriteMap _iconMap = null!;

    private readonly List<UIEquipmentMergeFilterToggle> _toggles = [];
    private ITemplateFactory _templateFactory = null!;

    /// <summary>Raised with the chosen type, or null for all types.</summary>
    public event Action<EquipmentType?>? FilterChanged;

    [Inject]
    public void ComponentConstructor(ITemplateFactory templateFactory) => _templateFactory = templateFactory;

    /// <summary>
    /// Null stands for all types and takes the icon of that toggle.
    /// </summary>
    public Sprite? GetFilterSprite(EquipmentType? filterType) => filterType is { } type ? _iconMap.Get(type) : _allTypesToggle.TypeIcon;

    protected override void WhenStarted()
    {
        // A template that is an object in the scene would show up as an extra toggle, so it is
        // hidden.
        if (!_toggleTemplate.SceneObject.IsTemplate)
            _toggleTemplate.SceneObject.Active = false;
        foreach (var type in EquipmentSortUtil.TypeOrder.Keys)
            _toggles.Add(CreateToggle(type));
        // The created toggles were added to the parent before this, so the one for all types ends
        // up last.
        _allTypesToggle.Transform.ToLastSibling();
        // Switched on before OnToggled is attached, so the initial state raises no FilterChanged.
        _allTypesToggle.Toggle.On = true;
        _allTypesToggle.Toggled += OnToggled;
    }

    private UIEquipmentMergeFilterToggle CreateToggle(EquipmentType type)
    {
        var toggle = _templateFactory.Instantiate(_toggleTemplate, _togglesParent);
        // The copy may be inactive, as its template may just have been hidden.
        toggle.SceneObject.Active = true;
        toggle.TypeIcon = _iconMap.Get(type);
        toggle.Toggled += OnToggled;
        toggle.FilterType = type;
        toggle.Toggle.Group = _toggleGroup;
        return toggle;
    }

    private void OnToggled(UIEquipmentMergeFilterToggle toggle) => FilterChanged?.Invoke(toggle.FilterType);
}
