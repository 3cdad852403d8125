namespace Vortane.Core.UI.Tab;

/// <summary>An element that can look selected. A click changes nothing by itself: its group decides.</summary>
public abstract class Toggle : SceneComponent, IClick
{
    [Authored] private SceneEvent<Toggle> _clicked = new();
    [Authored] private SceneEvent<Toggle> _valueChanged = new();

    public SceneEvent<Toggle> Clicked => _clicked;

    /// <summary>Raised also where the value stays the same.</summary>
    public SceneEvent<Toggle> ValueChanged => _valueChanged;

    public bool IsActive { get; private set; }

    public void SetActive(bool isActive)
    {
        IsActive = isActive;
        _valueChanged.Invoke(this);
    }

    void IClick.Click(PointerEvent? pointer) => _clicked.Invoke(this);
}

/// <summary>A toggle that its group knows by an identifier.</summary>
public class Toggle<T> : Toggle
{
    [Authored] private T _id = default!;

    public T Id
    {
        get => _id;
        set => _id = value;
    }
}
