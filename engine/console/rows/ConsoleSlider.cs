/*
 * Shows a number as a slider with its value written beside the label, and keeps both in step with
 * Value.
 */
using System.Globalization;

namespace Engine;

public sealed class ConsoleSlider : ConsoleValue<float>
{
    private readonly float _min, _max;
    private Slider? _slider;
    private Text? _number;

    internal ConsoleSlider(string label, float min, float max, float value, Action<float>? set) : base(label, value, set) => (_min, _max) = (min, max);

    internal override void Show(UiRect column)
    {
        var row = AddLabelled(column);
        _slider = row.AddSlider(_min, _max, Value, value =>
        {
            // Edit comes first, because ShowNumber reads Value, which the handler may also have
            // changed.
            Edit(value);
            ShowNumber();
        });
        _number = row.AddText("", "label", Align.MiddleRight);
        // Takes the number out of the column's layout, so that it lies on the label's line.
        _number.SceneObject.Add<LayoutElement>().Ignored = true;
        _number.Rect.Stretch(Vector2.UnitY, Vector2.One, new Insets(0, -_number.Size, 0, 0));
        ShowNumber();
    }

    private protected override void Refresh()
    {
        _slider.OrNull()?.SetSilently(Value);
        ShowNumber();
    }

    private void ShowNumber()
    {
        // Value can be set while no page shows the row. The format turns 2 into "2" and 1.234 into
        // "1.23".
        if (_number.Exists())
            _number.Content = Value.ToString("0.##", CultureInfo.InvariantCulture);
    }
}
