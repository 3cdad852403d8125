/*
 * Checks arguments, then leaves membership and parenting to a UIContainer built on the same
 * rectangle that Transform exposes. Adding an item twice or removing one that isn't there throws
 * InvalidOperationException from the container.
 */
namespace Vortane.Core.UI;

/// <inheritdoc/>
public class UIPanel<T> : IUIPanel<T> where T : IUIObject
{
    private readonly UIContainer<T> _itemContainer;

    public UIPanel(UiRect container)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(container, nameof(container));
        Transform = container;
        _itemContainer = new UIContainer<T>(container);
    }

    public virtual UiRect Transform { get; }

    public virtual SceneObject? SceneObject => Transform.SceneObject;

    public virtual void Add(T item)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(item, nameof(item));
        // Must precede the scale: reparenting keeps the world placement, and a rejected duplicate
        // keeps its scale.
        _itemContainer.Add(item);
        // Whatever its parent was before, it gets the panel's scale.
        item.Transform.LocalScale = Vector3.One;
    }

    public virtual void Remove(T item)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(item, nameof(item));
        _itemContainer.Remove(item);
    }

    public virtual bool Contains(T item)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(item, nameof(item));
        return _itemContainer.Contains(item);
    }
}
