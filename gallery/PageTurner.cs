using Engine;

namespace Gallery;

/// <summary>Shows one page at a time; the arrow keys change to the next or previous one.</summary>
public sealed class PageTurner(World world, IReadOnlyList<IPage> pages)
{
    private SceneObject? _stage, _screen;

    public int Current { get; private set; }

    public void Show(int index)
    {
        // The old page is only removed at the end of the tick, and must not be visible with the new one until then.
        if (_stage is not null)
            _stage.Active = false;
        _stage?.Destroy();
        _screen?.Destroy();
        Current = (index % pages.Count + pages.Count) % pages.Count;
        var page = pages[Current];
        _stage = new SceneObject(world, page.Title);
        _screen = new SceneObject(world, page.Title, null, new UiRect());
        _screen.Add<PointerCatcher>();
        // Above the canvases of the game.
        _screen.Add<Canvas>().Order = 100;
        _screen.Add<PageMark>();
        _stage.Add<PageMark>();
        var turner = _stage.Add<Keys>();
        turner.Turner = this;
        page.Show(_stage, (UiRect)_screen.Transform);
        AddTitle((UiRect)_screen.Transform, $"{page.Title}   {Current + 1} / {pages.Count}");
    }

    private static void AddTitle(UiRect screen, string title)
    {
        // A canvas of its own: what a page adds later would cover the title.
        var area = screen.AddRect("Title");
        area.Stretch();
        var canvas = area.SceneObject.Add<Canvas>();
        (canvas.Order, canvas.OverridesOrder) = (101, true);
        var text = area.AddText(title, "label");
        text.Style = screen.World.Content.LoadNow<TextStyle>("styles/on-picture");
        text.Rect.AnchorMin = text.Rect.AnchorMax = text.Rect.Pivot = new(0.5f, 0);
        text.Rect.AnchoredPosition = new(0, 16);
    }

    private sealed class Keys : SceneComponent
    {
        public PageTurner Turner { get; set; } = null!;

        protected override void Frame()
        {
            var way = (World.Input.WasPressed("<Keyboard>/rightArrow") ? 1 : 0) - (World.Input.WasPressed("<Keyboard>/leftArrow") ? 1 : 0);
            // The page that is being removed gets the key, too.
            if (way != 0 && Turner._stage == SceneObject)
                Turner.Show(Turner.Current + way);
        }
    }
}
