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
        var number = ((UiRect)_screen.Transform).AddText($"{page.Title}   {Current + 1} / {pages.Count}", "label");
        number.Rect.AnchorMin = number.Rect.AnchorMax = number.Rect.Pivot = new(0.5f, 0);
        number.Rect.AnchoredPosition = new(0, 16);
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
