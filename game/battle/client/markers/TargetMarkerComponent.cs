namespace Vortane.Core.Battle.Client.Targeting;

/// <summary>Stands on something that players have to find, and says how a pointer to it looks. Its parts are seen while it is enabled.</summary>
public sealed class TargetMarkerComponent : Component
{
    [Authored, Fill(From.Own)] private Transform _markerPoint = null!;
    [Authored] private SceneObject[] _activeObjects = [];
    [Authored] private Sprite _icon = null!;
    [Authored] private Color _backgroundColor = Color.White;
    [Authored] private bool _animationIsOn;

    public Sprite Icon => _icon;

    public Color BackgroundColor => _backgroundColor;

    /// <summary>Where the pointer points.</summary>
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
