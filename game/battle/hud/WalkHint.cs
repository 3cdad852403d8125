namespace Vortane.Core;

/// <summary>Shows a new player the keys that move his hero; each lights up under his finger. Once he has walked, it never comes back.</summary>
public sealed class WalkHint : SceneComponent
{
    private const string SeenKey = "WalkHintSeen";

    /// <summary>Seconds of walking that show that he knows.</summary>
    private const float Enough = 0.9f;

    private static readonly string[] Keys = ["<Keyboard>/w", "<Keyboard>/a", "<Keyboard>/s", "<Keyboard>/d"];

    [Authored] private UISmoothActivator _activator = null!;

    /// <summary>In the order of the keys.</summary>
    [Authored] private Image[] _caps = [];

    private float _walked;

    protected override void WhenStarted() => SceneObject.Active = World.Saved.GetInt(SeenKey) == 0;

    protected override void Frame()
    {
        var walks = false;
        for (var i = 0; i < _caps.Length; i++)
        {
            var isHeld = World.Input.Read(Keys[i]).X > 0;
            _caps[i].ColorRole = isHeld ? "accent" : "white";
            walks |= isHeld;
        }

        if (!walks || _walked > Enough)
            return;
        _walked += World.Clock.Delta;
        if (_walked <= Enough)
            return;
        World.Saved.Set(SeenKey, 1);
        _activator.Deactivate();
    }
}
