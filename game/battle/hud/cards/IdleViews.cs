/*
 * Take reuses the view that was returned last and copies the template only when none is idle.
 */
namespace Vortane.Core.Features.Cards.Client.UI;

/// <summary>Hidden copies of a template, kept for reuse.</summary>
internal sealed class IdleViews<T>(T template, Transform container) where T : SceneComponent
{
    private readonly Stack<T> _idle = [];

    public T Take()
    {
        var view = _idle.TryPop(out var idle) ? idle : container.World.Copy(template, container);
        view.SceneObject.Active = true;
        return view;
    }

    /// <summary>
    /// Return a view only once per Take: pushed twice, it would be handed to two users.
    /// </summary>
    public void Return(T view)
    {
        view.SceneObject.Active = false;
        _idle.Push(view);
    }
}
