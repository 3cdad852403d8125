namespace Vortane.Core.UI;

/// <summary>Holds items below one rectangle. It neither shows, orders nor destroys them.</summary>
public interface IUIPanel<T> : IUIObject, ISceneObject
{
    void Add(T item);
    void Remove(T item);
    bool Contains(T item);
}
