namespace Vortane.Core.Battle.Client.Targeting;

/// <summary>Marks an object that players have to find, and defines the pointer to it. Its parts are visible while it is enabled.</summary>
public sealed class TargetMarkerComponent : Component
{
    [Authored, Fill(From.Own)] private Transform _markerPoint = null!;
    [Authored] private SceneObject[] _activeObjects = [];
    [Authored] private Sprite _icon = null!;
    [Authored] private Color _backgroundColor = Color.White;
    [Authored] private bool _animationIsOn;

    public Sprite Icon => _icon;

    public Color BackgroundColor => _backgroundColor;

    /// <summary>The position that the pointer leads to.</summary>
    public Transform MarkerPoint => _markerPoint;

    public bool AnimationIsOn => _animationIsOn;

    protected override void OnEnabled() => SetActive(true);

    protected override void OnDisabled() => SetActive(false);

    private void SetActive(bool active)
    {
        foreach (var shown in _activeObjects)
        {
            if (shown.Exists())
                shown.Active = active;
        }
    }
}
