/*
 * Builds widgets as small trees of scene objects and wires their components together. Every object
 * here starts in AddRect; AddPanel and AddText put a graphic on it, and the larger builders
 * combine those and then override sizes, as AddEntry does with the result of AddButton. References
 * between components are set before the initial value, and a caller's handler is added last, so
 * that it doesn't run for values set during construction. The class keeps no state: the returned
 * component is the caller's only handle from here.
 */
namespace Engine;

/// <summary>
/// Creates interface elements by code, with the styles of the theme, for tools and wherever a template would be
/// needless effort. The new element becomes the last child of the rectangle on which the method is called.
/// </summary>
public static class WidgetBuilder
{
    /// <summary>
    /// Also the base of the check box's size: 64 * 0.65 gives a box of 41.6 units inside a row of
    /// 64.
    /// </summary>
    private const float RowHeight = 64;
    private const float EntryHeight = 52;

    /// <summary>An empty element in the middle of its parent.</summary>
    public static UiRect AddRect(this UiRect parent, string name, Vector2 size = default)
    {
        var rect = (UiRect)new SceneObject(parent.World, name, parent.SceneObject, new UiRect()).Transform;
        rect.SizeDelta = size;
        return rect;
    }

    /// <summary>A panel of the theme. It covers its parent unless its size is changed.</summary>
    public static Image AddPanel(this UiRect parent, string look, string name = "Panel")
    {
        var rect = parent.AddRect(name);
        // Ties the panel to its parent's edges. Builders that need a fixed size undo this with
        // Free.
        rect.Stretch();
        var panel = rect.SceneObject.Add<Image>();
        panel.Look = look;
        return panel;
    }

    public static Text AddText(this UiRect parent, string content, string role = "body", Align align = Align.MiddleLeft)
    {
        var text = parent.AddRect("Text").SceneObject.Add<Text>();
        text.Role = role;
        text.Align = align;
        text.Content = content;
        // The width is measured from the content, so role and content have to be set before. It is
        // measured only once here: a later change of the content needs a new size from the caller
        // or a layout.
        text.Rect.SetSize(new Vector2(text.PreferredWidth, text.Size));
        return text;
    }

    public static RowGroup AddRow(this UiRect parent, string gap = "m", Align align = Align.MiddleLeft)
    {
        var row = parent.AddRect("Row").SceneObject.Add<RowGroup>();
        row.Gap = gap;
        row.ChildAlignment = align;
        return row;
    }

    /// <summary>A column whose children fill its width.</summary>
    public static ColumnGroup AddColumn(this UiRect parent, string gap = "m")
    {
        var column = parent.AddRect("Column").SceneObject.Add<ColumnGroup>();
        column.Gap = gap;
        column.Stretch = true;
        return column;
    }

    public static Button AddButton(this UiRect parent, string label, string kind = "primary", Action? clicked = null)
    {
        var panel = parent.AddPanel(Theme.BuiltIn.Button(kind).Normal.Panel, "Button");
        var text = panel.Rect.AddText(label, "button", Align.MiddleCenter);
        // The label's own width plus a margin on both sides. The label is stretched over the panel
        // only afterwards, so from then on its rectangle follows the button and not the text.
        var size = new Vector2(text.PreferredWidth + 2 * Theme.BuiltIn.Spacing("xl"), RowHeight);
        text.Rect.Stretch();
        text.Fit = TextFit.Shrink;
        text.Wraps = false;
        Free(panel.Rect, size);
        var button = panel.SceneObject.Add<Button>();
        button.Kind = kind;
        if (clicked is not null)
            button.Clicked.Add(clicked);
        return button;
    }

    /// <summary>A button in a list, as wide as the list, with its text on the left.</summary>
    /// <param name="indent">The indentation of the text.</param>
    public static Button AddEntry(this UiRect parent, string label, string kind = "flat", Action? clicked = null, float indent = 0)
    {
        // The entry gets a width of 0 below, because a stretching column such as the one in
        // AddList sets the real width. Under a parent without such a layout, the caller has to set
        // it.
        var button = parent.AddButton(label, kind, clicked);
        ((UiRect)button.Transform).SetSize(new Vector2(0, EntryHeight));
        // Never null, because AddButton has just added the text; the search includes inactive
        // objects, so it also works in a hidden window.
        var text = button.GetBelow<Text>(inactive: true)!;
        text.Role = "body";
        text.Align = Align.MiddleLeft;
        text.Fit = TextFit.Cut;
        var margin = Theme.BuiltIn.Spacing("m");
        text.Rect.Stretch(new Insets(margin + indent, 0, margin, 0));
        return button;
    }

    /// <param name="group">A group in which one box is on at a time. Its boxes are round.</param>
    public static CheckBox AddCheckBox(this UiRect parent, string label, bool on = false, Action<bool>? changed = null, CheckGroup? group = null)
    {
        var row = parent.AddRow();
        row.SceneObject.Name = "CheckBox";
        row.SceneObject.Add<HitArea>();
        var well = row.Rect.AddPanel(group is null ? "box" : "circle", "Box");
        Free(well.Rect, new Vector2(RowHeight * 0.65f));
        // The panel must be named here: HoverLook would otherwise look for an image on the row
        // itself, but the image is on the child.
        row.SceneObject.Add(new HoverLook { Kind = group is null ? "box" : "circle", Panel = well });
        var mark = well.Rect.AddPanel(group is null ? "checked" : "dot", "Mark");
        if (group is null)
            mark.Rect.AddText("✓", "button", Align.MiddleCenter).ColorRole = "textOnAccent";
        else
            mark.Rect.Stretch(new Insets(10));
        var text = row.Rect.AddText(label);
        // Box, gap and label side by side. The width is fixed here, so a longer label set later
        // doesn't widen the row.
        row.Rect.SetSize(new Vector2(well.Rect.Size.X + row.Spacing + text.Rect.Size.X, RowHeight));
        row.SceneObject.Add<CanvasGroup>();
        var box = row.SceneObject.Add<CheckBox>();
        box.OnLayout = mark.SceneObject;
        box.Group = group;
        box.SetSilently(on);
        if (changed is not null)
            box.Changed.Add(changed);
        return box;
    }

    public static Slider AddSlider(this UiRect parent, float min, float max, float value, Action<float>? changed = null)
    {
        var area = parent.AddRect("Slider", new Vector2(400, RowHeight));
        area.SceneObject.Add<HitArea>();
        var track = area.AddPanel("barBack", "Track");
        // Both anchors are at half the height, so the negative insets alone make the track 8 + 8 =
        // 16 units high.
        track.Rect.Stretch(new Vector2(0, 0.5f), new Vector2(1, 0.5f), new Insets(0, -8));
        var bar = track.Rect.AddPanel("bar", "Bar");
        bar.ColorRole = "accent";
        var way = area.AddRect("Way");
        // The inset is half the knob's width, so the knob stays inside the area at both ends.
        // Slider measures the pointer against this rectangle: in an area 400 wide, it is 360 wide,
        // and a press 110 from the left gives (110 - 20) / 360 = 0.25. The bar then ends at 100 on
        // the full track; that difference is never more than 20, so the knob covers the end.
        way.Stretch(new Insets(20, 0));
        var knob = way.AddPanel("knob", "Knob");
        Free(knob.Rect, new Vector2(40));
        area.SceneObject.Add(new HoverLook { Kind = "knob", Panel = knob });
        // Slider.Interactable dims the slider through this group and changes no alpha without it.
        area.SceneObject.Add<CanvasGroup>();
        var slider = area.SceneObject.Add<Slider>();
        (slider.Bar, slider.Knob) = (bar.Rect, knob.Rect);
        (slider.Max, slider.Min) = (max, min);
        // Has to follow the bounds, because the value is clamped to them: with the default bounds
        // of 0 and 1, 50 would become 1. Setting the bounds can raise Changed, which is why the
        // handler is added later.
        slider.SetSilently(value);
        if (changed is not null)
            slider.Changed.Add(changed);
        return slider;
    }

    public static TextField AddTextField(this UiRect parent, string text = "", string placeholder = "", Action<string>? changed = null)
    {
        var well = parent.AddPanel("field", "TextField");
        well.SceneObject.Add<HoverLook>();
        Free(well.Rect, new Vector2(400, RowHeight));
        var room = well.Rect.AddRect("Room");
        room.Stretch(new Insets(Theme.BuiltIn.Spacing("m"), 0));
        // Clips a long text, which TextField shifts to the left within this rectangle to keep the
        // cursor in sight.
        room.SceneObject.Add<RectMask>();
        var hint = room.AddText(placeholder, "soft");
        hint.Rect.Stretch();
        hint.ColorRole = "textFaint";
        var label = room.AddText(text);
        label.Rect.Stretch();
        label.Wraps = false;
        var cursor = room.AddPanel("bar", "Cursor");
        Free(cursor.Rect, new Vector2(3, label.Size));
        cursor.ColorRole = "accent";
        // The label already holds the initial text, so no event is raised for it, and WhenCreated,
        // which needs the label, puts the cursor at its end.
        var field = new TextField { Label = label, Placeholder = hint.SceneObject, Cursor = cursor.Rect };
        well.SceneObject.Add(field);
        if (changed is not null)
            field.Changed.Add(changed);
        return field;
    }

    /// <summary>A choice between several texts. The index is -1 if there are none.</summary>
    public static DropDown AddDropDown(this UiRect parent, IReadOnlyList<string> options, int index = 0, Action<int>? chosen = null)
    {
        var well = parent.AddPanel("field", "DropDown");
        well.SceneObject.Add<HoverLook>();
        Free(well.Rect, new Vector2(400, RowHeight));
        var margin = Theme.BuiltIn.Spacing("m");
        var label = well.Rect.AddText("");
        // Keeps the text clear of the arrow: on the right, one margin beside the edge, the text
        // size for the arrow and another margin between them.
        label.Rect.Stretch(new Insets(margin, 0, 2 * margin + label.Size, 0));
        label.Wraps = false;
        label.Fit = TextFit.Cut;
        var arrow = well.Rect.AddText("▼", "label", Align.MiddleRight);
        arrow.Rect.Stretch(new Insets(margin, 0));
        var dropDown = new DropDown { Label = label };
        well.SceneObject.Add(dropDown);
        // Clamps the index to the options: 5 of three options becomes 2, and any index of an empty
        // list becomes -1 with an empty label.
        dropDown.SetSilently(options, index);
        if (chosen is not null)
            dropDown.Chosen.Add(chosen);
        return dropDown;
    }

    /// <summary>A view that scrolls vertically. Its content has the same width; set its height.</summary>
    public static ScrollView AddScrollView(this UiRect parent, string name = "List")
    {
        var view = parent.AddRect(name);
        view.Stretch();
        view.SceneObject.Add<HitArea>();
        view.SceneObject.Add<RectMask>();
        var content = view.AddRect("Content");
        // With pivot and anchors at the upper edge, a new height extends the content downwards and
        // its start stays in place. The pivot's X of 0 also makes ScrollView take the space for
        // the bar from the right side only.
        content.Pivot = Vector2.UnitY;
        content.Stretch(Vector2.UnitY, Vector2.One);
        var track = view.AddPanel("barBack", "Bar");
        // A strip along the right edge; the anchors give it no width, so the inset of -10 makes it
        // 10 units wide.
        track.Rect.Stretch(Vector2.UnitX, Vector2.One, new Insets(-10, 0, 0, 0));
        var thumb = track.Rect.AddPanel("bar", "Thumb");
        thumb.ColorRole = "textFaint";
        // The bar learns its view only when ScrollView first calls Show; until then, dragging it
        // moves nothing.
        var bar = new ScrollBar { Thumb = thumb.Rect };
        track.SceneObject.Add(bar);
        var scroll = new ScrollView { Content = content, Viewport = view, Bar = bar };
        view.SceneObject.Add(scroll);
        return scroll;
    }

    /// <summary>A list that scrolls vertically. Add its entries below <see cref="ScrollView.Content"/>.</summary>
    public static ScrollView AddList(this UiRect parent, string gap = "s")
    {
        var scroll = parent.AddScrollView();
        var column = scroll.Content.SceneObject.Add<ColumnGroup>();
        column.Gap = gap;
        column.Stretch = true;
        // Derives the height from the entries, so callers don't set it as they must with
        // AddScrollView. DropDown reads this height to size its card.
        scroll.Content.SceneObject.Add<FitContent>().Height = true;
        return scroll;
    }

    /// <summary>Detaches a rectangle from its parent's edges and centres it.</summary>
    private static void Free(UiRect rect, Vector2 size)
    {
        // SizeDelta is the full size only while both anchors are at the same point; between
        // stretched anchors it would be added to the parent's size.
        rect.AnchorMin = rect.AnchorMax = new Vector2(0.5f);
        rect.AnchoredPosition = Vector2.Zero;
        rect.SizeDelta = size;
    }
}
