namespace Vortane.Core.UI.Screens;

/// <summary>An icon for each class of heroes.</summary>
public sealed class UIClassIcons : SceneComponent
{
    [Authored] private List<ClassIcon> _classIconsSettings = [];

    private Dictionary<HeroClass, Sprite> _classIcons = [];

    public Sprite GetClassIcon(HeroClass heroClass) => _classIcons[heroClass];

    protected override void WhenCreated() => _classIcons = _classIconsSettings.ToDictionary(entry => entry.Class, entry => entry.Icon);

    public sealed class ClassIcon
    {
        [Authored] public HeroClass Class;
        [Authored] public Sprite Icon = null!;
    }
}
