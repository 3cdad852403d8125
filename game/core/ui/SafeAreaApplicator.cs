namespace Vortane.Infrastructure;

/// <summary>Keeps a panel within the part of the screen that no cut-out or round corner covers.</summary>
public sealed class SafeAreaApplicator : SceneComponent
{
    /// <summary>The component's own rectangle unless it is set. Its parent has to cover the whole screen.</summary>
    [Authored] private UiRect? _panel;

    /// <summary>In pixels.</summary>
    public Rect LastSafeArea { get; private set; }

    public static Rect GetSafeArea() => World.Current.Device.SafeArea;

    protected override void WhenStarted() => Apply(GetSafeArea());

    protected override void Frame()
    {
        var safeArea = GetSafeArea();
        if (safeArea != LastSafeArea)
            Apply(safeArea);
    }

    private void Apply(Rect safeArea)
    {
        LastSafeArea = safeArea;
        _panel ??= (UiRect)Transform;
        var screen = World.Canvases.ScreenSize;
        _panel.AnchorMin = safeArea.Position / screen;
        _panel.AnchorMax = new Vector2(safeArea.Right, safeArea.Top) / screen;
    }
}
