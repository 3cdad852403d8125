/*
 * Goes through all its views on each call, activating those that match and hiding the others, so
 * nothing of an earlier choice remains. The views are matched by the Id of their components.
 */
namespace Vortane.Core.UI.Screens.Shop;

/// <summary>Shows one of several objects, chosen by an identifier.</summary>
public sealed class UIViewMediator : SceneComponent
{
    [Authored] private SceneObject[] _views = [];

    public void Activate<TId, TView>(TId id, Action<TView>? onActivate = null) where TView : class, IIdentifiable<TId>
    {
        foreach (var view in _views)
        {
            // Only the first TView of a view is compared, and a view without one is hidden.
            var component = view.GetAll<TView>().FirstOrDefault();
            view.Active = component is not null && EqualityComparer<TId>.Default.Equals(component.Id, id);
            if (view.Active)
                onActivate?.Invoke(component!);
        }
    }

    public void Activate<TId>(TId id, Action<SceneObject>? onActivate = null)
    {
        foreach (var view in _views)
        {
            // Here any component with the identifier is enough, and the callback gets the whole
            // object.
            view.Active = view.GetAll<IIdentifiable<TId>>().Any(component => EqualityComparer<TId>.Default.Equals(component.Id, id));
            if (view.Active)
                onActivate?.Invoke(view);
        }
    }

    public void Deactivate()
    {
        foreach (var view in _views)
            view.Active = false;
    }
}
