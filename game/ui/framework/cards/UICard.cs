namespace Vortane.Core.UI.Cards;

/// <summary>A small tile that shows one item. It is pooled.</summary>
public abstract class UICard : SceneComponent, IPoolObject
{
    void IPoolObject.OnGet() => OnPoolGet();

    void IPoolObject.OnRelease() => OnPoolRelease();

    /// <summary>Shows the data.</summary>
    protected abstract void UpdateLayout();

    protected virtual void OnPoolGet()
    {
    }

    protected virtual void OnPoolRelease()
    {
    }
}

/// <summary>Updated whenever its data is set, even to the same value.</summary>
public abstract class UICard<T> : UICard
{
    private T _data = default!;

    public T Data
    {
        get => _data;
        set
        {
            _data = value;
            UpdateLayout();
        }
    }

    public void SetData(T data) => Data = data;
}
