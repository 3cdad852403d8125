/*
 * Shows one goal on an announcement card, with or without a marker. The pool hooks reset nothing,
 * so each Set overload puts the marker into a definite state, and a reused line can't show the
 * marker of its last goal.
 */
namespace Vortane.Core.Battle.Client.Activity.UI;

/// <summary>A line of a card that announces something.</summary>
public sealed class UIActivityPopUpGoal : SceneComponent, IPoolObject
{
    [Authored] private LocalText _text = null!;
    [Authored] private Image _markerBackground = null!;
    [Authored] private Image _markerIcon = null!;

    public void Set(ActivityGoal goal)
    {
        if (goal.EnableMarker)
            Set(goal.Title, goal.MarkerBgColor, goal.MarkerSprite);
        else
            Set(goal.Title);
    }

    public void Set(string text)
    {
        ShowMarker(false);
        _text.Term = text;
    }

    public void Set(string text, Color markerBackgroundColor, Sprite? markerIcon)
    {
        ShowMarker(true);
        _text.Term = text;
        _markerBackground.Color = markerBackgroundColor;
        _markerIcon.Sprite = markerIcon;
    }

    void IPoolObject.OnGet()
    {
    }

    void IPoolObject.OnRelease()
    {
    }

    /// <summary>
    /// Background and icon are switched together, so neither is left alone on the card.
    /// </summary>
    private void ShowMarker(bool isShown) => _markerBackground.SceneObject.Active = _markerIcon.SceneObject.Active = isShown;
}
