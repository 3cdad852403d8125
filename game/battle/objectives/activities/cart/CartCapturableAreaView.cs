/*
 * Lays two round pictures over each other and fades in at most one of them. Show, Hide and State
 * only record what is wanted, and Refresh works out both pictures from the two fields.
 */
using Vortane.Core.Battle.Shared.Activity.CapturableArea;
using CapturableAreaView = Vortane.Core.Battle.Shared.Activity.CapturableArea.CapturableAreaView;

namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>Has one look while a unit is there, and another while none is.</summary>
public sealed class CartCapturableAreaView : CapturableAreaView
{
    [Authored] private FadeableRoundCapturableAreaView _inactiveView = null!;
    [Authored] private FadeableRoundCapturableAreaView _activeView = null!;
    [Authored] private float _radius;

    private ViewState _state;
    private bool _isHidden;

    public enum ViewState : byte
    {
        Inactive = 0,
        Active = 1,
    }

    public float Radius
    {
        get => _radius;
        // Assigned from right to left, so a negative value throws in the active view before the
        // other view or the field changes.
        set => _radius = _inactiveView.Radius = _activeView.Radius = value;
    }

    public ViewState State
    {
        get => _state;
        set
        {
            // A state set while the area is hidden is kept and appears at the next Show.
            _state = value;
            Refresh();
        }
    }

    public override void Show()
    {
        _isHidden = false;
        Refresh();
    }

    public override void Hide()
    {
        _isHidden = true;
        Refresh();
    }

    private static void SetShown(FadeableRoundCapturableAreaView view, bool isShown)
    {
        if (isShown)
            view.Show();
        else
            view.Hide();
    }

    private void Refresh()
    {
        // While hidden, both conditions are false and both pictures fade out, whatever the state.
        SetShown(_inactiveView, !_isHidden && _state == ViewState.Inactive);
        SetShown(_activeView, !_isHidden && _state == ViewState.Active);
    }
}
