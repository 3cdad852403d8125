/*
 * Draws one mission and lets its owner show, hide or fade the whole card and the name separately.
 * UIMainScreenMissionController uses two of them, and lets one fly away from the other.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>A mission as players know it: its picture and its name.</summary>
public sealed class UIMissionCard : SceneComponent
{
    [Authored] private CanvasGroup _canvasGroup = null!;
    [Authored] private Image _icon = null!;
    [Authored] private CanvasGroup _nameGroup = null!;
    [Authored] private LocalText _nameParams = null!;

    public void SetData(ICampaignMissionProgressModel model)
    {
        _icon.Sprite = model.Config.Icon;
        _nameParams.ShowMission(model);
    }

    public void SetActiveSelf(bool isActive) => SetActive(_canvasGroup, isActive);

    public void SetActiveName(bool isActive) => SetActive(_nameGroup, isActive);

    public Tween FadeSelf(float alpha, float duration) => _canvasGroup.FadeTo(alpha, duration);

    public Tween FadeName(float alpha, float duration) => _nameGroup.FadeTo(alpha, duration);

    /// <summary>
    /// Alpha is set together with the active state, because a fade leaves it at 0. Without this, a
    /// card that had faded out would be active again but still invisible.
    /// </summary>
    private static void SetActive(CanvasGroup group, bool isActive)
    {
        // This must stay in step with the fades above, which change alpha only and leave the
        // object active until the caller switches it off.
        group.Alpha = isActive ? 1 : 0;
        group.SceneObject.Active = isActive;
    }
}
