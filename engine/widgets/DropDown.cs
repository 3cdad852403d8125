namespace Engine;

/// <summary>
/// Lets the player choose one of several texts. A click opens the list above everything else on the canvas; a click
/// outside it closes it again.
/// </summary>
public sealed class DropDown : SceneComponent, IClick
{
    /// <summary>A longer list scrolls.</summary>
    private const float HighestList = 490;

    [Authored] private Text _label = null!;
    [Authored] private string[] _options = [];
    [Authored] private int _index;
    [Authored] private SceneEvent<int> _chosen = new();

    private SceneObject? _list;

    /// <summary>Raised when the player has chosen another option.</summary>
    public SceneEvent<int> Chosen => _chosen;

    /// <summary>Shows the chosen option.</summary>
    public Text Label
    {
        get => _label;
        init => _label = value;
    }

    public IReadOnlyList<string> Options => _options;

    /// <summary>The index of the chosen option; -1 if there are none.</summary>
    public int Index => _index;

    /// <summary>Raises no event, so that code that fills a window doesn't cause a change of what it shows.</summary>
    public void SetSilently(IReadOnlyList<string> options, int index)
    {
        _options = [.. options];
        _index = Math.Clamp(index, -1, _options.Length - 1);
        ShowChoice();
    }

    public void Click(PointerEvent? pointer = null)
    {
        if (_options.Length > 0 && _list is null)
            Open();
    }

    protected override void WhenCreated() => ShowChoice();

    protected override void WhenDisabled() => Close();

    private void Open()
    {
        var field = (UiRect)Transform;
        var screen = field;
        while (screen.ParentRect is { } above)
            screen = above;
        var veil = screen.AddRect("Options");
        veil.Stretch();
        veil.SceneObject.Add<HitArea>();
        veil.SceneObject.Add<Button>().Clicked.Add(Close);
        _list = veil.SceneObject;

        var card = veil.AddPanel("raised").Rect;
        var list = card.AddList("xs");
        var inset = Theme.BuiltIn.Spacing("s");
        list.Viewport.Stretch(new Insets(inset));
        for (var i = 0; i < _options.Length; i++)
        {
            var choice = i;
            list.Content.AddEntry(_options[i], i == _index ? "chosen" : "flat", () => Choose(choice));
        }

        Place(card, veil, field, MathF.Min(list.Content.Size.Y + 2 * inset, HighestList));
    }

    /// <summary>Places the list below the field, or above it if there is too little space below.</summary>
    private static void Place(UiRect card, UiRect screen, UiRect field, float height)
    {
        var corners = field.Corners;
        var isBelow = screen.PointToLocal(corners.LowerLeft).Y - height >= screen.Rect.Bottom;
        card.AnchorMin = card.AnchorMax = new Vector2(0.5f);
        card.SizeDelta = new Vector2(field.Size.X, height);
        card.Pivot = isBelow ? Vector2.UnitY : Vector2.Zero;
        card.Position = isBelow ? corners.LowerLeft : corners.UpperLeft;
    }

    private void Choose(int index)
    {
        Close();
        if (index == _index)
            return;
        _index = index;
        ShowChoice();
        _chosen.Invoke(index);
    }

    private void Close()
    {
        _list?.Destroy();
        _list = null;
    }

    private void ShowChoice() => _label.Content = _index >= 0 && _index < _options.Length ? _options[_index] : "";
}
