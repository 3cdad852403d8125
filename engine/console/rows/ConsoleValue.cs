namespace Engine;

/// <summary>A row with a value that the developer sets.</summary>
public abstract class ConsoleValue<T>(string label, T value, Action<T>? edited) : ConsoleRow
{
    private T _value = value;

    public string Label { get; } = label;

    /// <summary>Setting it from code shows it, without calling the handler.</summary>
    public T Value
    {
        get => _value;
        set
        {
            _value = value;
            Refresh();
        }
    }

    /// <summary>Shows the value, if anything shows the row right now.</summary>
    private protected abstract void Refresh();

    /// <summary>Called when the developer has changed the value.</summary>
    private protected void Edit(T value)
    {
        _value = value;
        edited?.Invoke(value);
    }

    /// <summary>Makes room for a widget below its label.</summary>
    private protected UiRect AddLabelled(UiRect column)
    {
        var row = column.AddColumn("xs").Rect;
        row.AddText(Label, "label");
        return row;
    }
}
