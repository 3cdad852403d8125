/*
 * Shows the recent log as a filtered list that reuses a small pool of row widgets. Refresh picks
 * the matching entries into _shown and sizes the content as if each had a row. LateFrame calls it
 * when the log has grown, then hands the entries in view to the pooled rows. The filter and the
 * severity switches call Refresh themselves, since they don't change the log. Clicks reach Pick
 * through the Picker, which turns the position into an index in _shown, and Select opens the
 * details.
 */
using System.Globalization;

namespace Engine;

/// <summary>
/// The last entries of the log, by severity and by words. It follows the end unless the developer has scrolled up. A
/// click on an entry shows all of it. However long the log is, there are only as many rows as can be seen.
/// </summary>
internal sealed class LogView : SceneComponent
{
    /// <summary>
    /// Placement, scrolling and clicks all calculate with this height, so every row must have it.
    /// </summary>
    private const float RowHeight = 36;
    private const float TimeWidth = 112;
    private const float DetailsHeight = 320;

    private readonly List<LogEntry> _shown = [];
    private readonly List<Row> _rows = [];
    /// <summary>
    /// SeverityOf returns indices into this array, so the order matters.
    /// </summary>
    private readonly Severity[] _severities = [new("Info", "textSoft"), new("Warnings", "accent"), new("Errors", "bad")];
    private TextField _filter = null!;
    private ScrollView _list = null!;
    private UiRect _details = null!;
    private Text _detailsText = null!;
    /// <summary>
    /// Refresh leaves it alone: the details stay open even if the filter hides the entry.
    /// </summary>
    private LogEntry? _selected;
    /// <summary>
    /// The value of Written at the last Refresh; -1 makes the first LateFrame fill the list.
    /// </summary>
    private long _known = -1;

    protected override void WhenCreated()
    {
        var column = SceneObject.Add<ColumnGroup>();
        column.Gap = "m";
        column.Stretch = true;
        var head = column.Rect.AddRow("s");
        _filter = head.Rect.AddTextField(placeholder: "Filter the log", changed: _ => Refresh());
        ConsoleWindow.Grow((UiRect)_filter.Transform);
        foreach (var severity in _severities)
            AddSwitch(head.Rect, severity);

        var well = column.Rect.AddPanel("well", "Entries").Rect;
        ConsoleWindow.Grow(well);
        _list = well.AddScrollView();
        _list.Viewport.Stretch(new Insets(Theme.BuiltIn.Spacing("s")));
        _list.SceneObject.Add<Picker>().View = this;

        _details = column.Rect.AddPanel("well", "Details").Rect;
        _details.SizeDelta = new Vector2(0, DetailsHeight);
        var copy = (UiRect)_details.AddButton("Copy", "secondary", () => World.Device.Clipboard = _detailsText.Content).Transform;
        copy.AnchorMin = copy.AnchorMax = copy.Pivot = Vector2.One;
        var margin = Theme.BuiltIn.Spacing("m");
        copy.AnchoredPosition = new Vector2(-margin);
        var text = _details.AddList();
        // The right inset keeps the text clear of the copy button, with a margin on both sides of
        // it.
        text.Viewport.Stretch(new Insets(margin, margin, copy.Size.X + 2 * margin, margin));
        _detailsText = text.Content.AddText("", "small");
        // Details show the text as it was logged, with its colour marks as plain text.
        _detailsText.Markup = false;
        Select(null);
    }

    protected override void LateFrame()
    {
        if (World.Log.Written != _known)
            Refresh();
        // A list that has become shorter may still be scrolled beyond its end.
        var first = Math.Clamp((int)(_list.Content.AnchoredPosition.Y / RowHeight), 0, _shown.Count);
        // Two more than fit, for the rows cut off at the top and the bottom. With a height of 360
        // and a scroll of 90, first is 2 and count 12: the rows span 72 to 504, the view 90 to
        // 450.
        var count = Math.Min((int)(_list.Viewport.Size.Y / RowHeight) + 2, _shown.Count - first);
        while (_rows.Count < count)
            _rows.Add(new Row(_list.Content));
        // The pool never shrinks; rows beyond the count get null and hide.
        for (var i = 0; i < _rows.Count; i++)
            _rows[i].Show(i < count ? _shown[first + i] : null, first + i, this);
    }

    private void AddSwitch(UiRect row, Severity severity)
    {
        severity.Button = row.AddButton(severity.Name, "secondary", () =>
        {
            severity.IsShown = !severity.IsShown;
            severity.Button.Kind = severity.IsShown ? "secondary" : "flat";
            Refresh();
        });
        var rect = (UiRect)severity.Button.Transform;
        rect.SetSize(new Vector2(190, rect.Size.Y));
    }

    private void Refresh()
    {
        _known = World.Log.Written;
        // Must be measured before the content gets its new height. Half a row of tolerance counts
        // as the end: with a content of 3600 and a view of 360, that is a scroll of 3222 or more.
        var followsEnd = _list.Content.Size.Y - _list.Content.AnchoredPosition.Y <= _list.Viewport.Size.Y + RowHeight / 2;
        _shown.Clear();
        foreach (var severity in _severities)
            severity.Count = 0;
        foreach (var entry in World.Log.Recent)
        {
            var severity = SeverityOf(entry);
            // Counted before the filter and the switches apply, so the buttons show totals of the
            // recent log.
            severity.Count++;
            if (severity.IsShown && (_filter.Text == "" || entry.ToString().Contains(_filter.Text, StringComparison.OrdinalIgnoreCase)))
                _shown.Add(entry);
        }

        foreach (var severity in _severities)
            severity.Button.GetBelow<Text>()!.Content = $"{severity.Name} {severity.Count}";
        // The full height gives the right scroll range, although few rows exist: 500 entries make
        // 18000.
        _list.Content.SizeDelta = new Vector2(0, _shown.Count * RowHeight);
        if (followsEnd)
            _list.Position = Vector2.Zero;
    }

    /// <summary>
    /// Whatever is neither plain nor a warning counts as an error.
    /// </summary>
    private Severity SeverityOf(LogEntry entry) => _severities[entry.Type switch
    {
        LogType.Plain => 0,
        LogType.Warning => 1,
        _ => 2,
    }];

    private void Pick(Vector2 point)
    {
        var content = _list.Content;
        // The distance from the top of the content decides: 100 / 36 gives index 2, the third
        // entry. A click below the last entry does nothing.
        var index = (int)((content.Rect.Top - content.ToLocal(point).Y) / RowHeight);
        // A second click on the selected entry closes the details.
        if (index >= 0 && index < _shown.Count)
            Select(_shown[index] == _selected ? null : _shown[index]);
    }

    private void Select(LogEntry? entry)
    {
        _selected = entry;
        _details.SceneObject.Active = entry is not null;
        _detailsText.Content = entry?.ToString() ?? "";
        if (entry is not { } selected)
            return;
        // The details leave the list less room; the entry must not end up behind them.
        var hidden = (_shown.IndexOf(selected) + 1) * RowHeight - _list.Viewport.Size.Y - _list.Content.AnchoredPosition.Y;
        // Entry 9 ends at 360. If the view is 200 high and scrolled by 100, 60 are hidden, and the
        // list scrolls by just that.
        if (hidden > 0)
            _list.Content.AnchoredPosition += new Vector2(0, hidden);
    }

    /// <summary>Finds the entry under a click.</summary>
    private sealed class Picker : SceneComponent, IClick
    {
        public LogView View { get; set; } = null!;

        public void Click(PointerEvent? pointer)
        {
            if (pointer is not null)
                View.Pick(pointer.Position);
        }
    }

    private sealed class Severity(string name, string color)
    {
        public string Name { get; } = name;
        public string Color { get; } = color;
        /// <summary>
        /// AddSwitch sets it before the first Refresh, which writes the count on it.
        /// </summary>
        public Button Button { get; set; } = null!;
        public bool IsShown { get; set; } = true;
        public int Count { get; set; }
    }

    private sealed class Row
    {
        private readonly Image _back;
        private readonly Text _time, _text;
        private LogEntry? _entry;

        public Row(UiRect content)
        {
            _back = content.AddPanel("flatPressed", "Row");
            // Clicks are handled by the Picker of the whole list, not by rows.
            _back.TakesPointer = false;
            _time = _back.Rect.AddText("", "label");
            _time.Rect.Stretch(new Insets(Theme.BuiltIn.Spacing("s"), 0));
            _text = _back.Rect.AddText("", "small");
            _text.Rect.Stretch(new Insets(TimeWidth, 0, Theme.BuiltIn.Spacing("s"), 0));
            _text.Wraps = false;
            _text.Fit = TextFit.Cut;
        }

        public void Show(LogEntry? shown, int index, LogView view)
        {
            _back.SceneObject.Active = shown is not null;
            if (shown is not { } entry)
                return;
            _back.Rect.Stretch(Vector2.UnitY, Vector2.One, new Insets(0, -(index + 1) * RowHeight, 0, index * RowHeight));
            // Set before the early return, because the selection can change while the row keeps
            // its entry.
            _back.ColorRole = entry == view._selected ? "white" : "white 0%";
            // LateFrame calls this every frame, so the texts are only formatted anew for another
            // entry.
            if (entry == _entry)
                return;
            _entry = entry;
            _time.Content = entry.Time.ToLocalTime().ToString("HH:mm:ss", CultureInfo.InvariantCulture);
            // Only the first line fits in a row; the details show the rest.
            _text.Content = entry.ToString().Split('\n', 2)[0];
            _text.ColorRole = view.SeverityOf(entry).Color;
        }
    }
}
