/*
 * Adds two texts to the pictures of the base class and switches them along with these.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>Shows the movement with pictures and a number on a canvas.</summary>
public sealed class UICartMovementIndicator : CartMovementIndicator<UISmoothActivator>
{
    [Authored] private Text _labelText = null!;
    [Authored] private Text _speedText = null!;

    public override void DisableIndication()
    {
        base.DisableIndication();
        SetTextsActive(false);
    }

    protected override void UpdateObjects()
    {
        base.UpdateObjects();
        // This also runs when only the count changes, so a new count brings hidden texts back.
        SetTextsActive(true);
        // The number is the count of heroes, not a speed.
        _speedText.Content = $"{InvadersCount}";
    }

    private void SetTextsActive(bool isActive) => _labelText.SceneObject.Active = _speedText.SceneObject.Active = isActive;
}
