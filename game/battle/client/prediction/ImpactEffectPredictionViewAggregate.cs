/*
 * Switches the area view and the affect views of one effect together, so that a caller can treat
 * them as one. It takes over their scene objects at construction, and Dispose destroys them.
 */
namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction;

/// <summary>All views of one effect.</summary>
public sealed class ImpactEffectPredictionViewAggregate(
    IReadOnlyCollection<EffectPredictionViewData> impactAffectViews, EffectPredictionViewData? affectAreaView) : IDisposable
{
    private readonly EffectPredictionViewData[] _views = affectAreaView is null ? [.. impactAffectViews] : [affectAreaView, .. impactAffectViews];

    public void Show()
    {
        foreach (var view in _views)
            view.View.Show();
    }

    public void Hide()
    {
        foreach (var view in _views)
            view.View.Hide();
    }

    public void ShowAtExecution()
    {
        foreach (var view in _views)
        {
            if (view.VisibleAtExecution)
                view.View.Show();
            else
                view.View.Hide();
        }
    }

    public void Dispose()
    {
        // A view may already have been destroyed, as the views hang below the unit's own, so
        // OrNull skips those that are gone.
        foreach (var view in _views)
            view.View.OrNull()?.SceneObject.Destroy();
    }
}
