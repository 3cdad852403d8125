namespace Vortane.Core.Battle.Client;

/// <summary>
/// Keeps the names and bars of heroes who stand close together readable: those of heroes farther away are lifted above
/// those of nearer ones. The local player's stay in their place.
/// </summary>
public sealed class OverheadSpacing : SceneComponent
{
    /// <summary>How quickly it moves up and down, per second.</summary>
    private const float Pace = 10;

    [Authored, Fill(From.Own)] private CameraProvider _cameraProvider = null!;
    [Authored, Fill(From.Parents)] private BattleUnitView? _view;

    /// <summary>The parts that must not be covered.</summary>
    [Authored] private UiRect[] _parts = [];

    private Vector3 _place;

    /// <summary>Metres.</summary>
    private float _lift;

    /// <summary>The area of the screen that its parts cover, and the distance from the camera.</summary>
    private Rect _covered;

    private float _distance;

    protected override void WhenCreated() => _place = Transform.LocalPosition;

    protected override void WhenEnabled() => World.Slot<Shown>().All.Add(this);

    protected override void WhenDisabled()
    {
        World.Slot<Shown>().All.Remove(this);
        Lift(0);
    }

    protected override void LateFrame()
    {
        if (_cameraProvider.Camera is not { } camera || _view?.UnitNetwork is not { } unit)
            return;
        Look(camera, unit.IsLocalPlayer);
        var metre = camera.ToScreen(Transform.Position + Vector3.UnitY).Y - camera.ToScreen(Transform.Position).Y;
        if (unit.IsLocalPlayer || metre <= 0)
            return;
        var wanted = WantedLift(_covered with { Y = _covered.Y - _lift * metre }) / metre;
        Lift(_lift + (wanted - _lift) * Math.Min(Pace * World.Clock.Delta, 1));
    }

    private void Look(Camera camera, bool isOwn)
    {
        _distance = isOwn ? 0 : camera.ToScreen(Transform.Position).Z;
        var (lower, upper) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (var part in _parts)
        {
            if (!part.SceneObject.ActiveInScene || part.Get<CanvasGroup>() is { Alpha: 0 })
                continue;
            var (from, _, to, _) = part.Corners;
            var (left, right) = (camera.ToScreen(from), camera.ToScreen(to));
            // A name is usually narrower than its rectangle.
            var unused = part.Get<Text>() is { } text ? Math.Max(0, 1 - text.PreferredWidth / part.Size.X) * (right.X - left.X) / 2 : 0;
            lower = Vector2.Min(lower, new Vector2(left.X + unused, left.Y));
            upper = Vector2.Max(upper, new Vector2(right.X - unused, right.Y));
        }

        _covered = lower.X < upper.X ? Rect.Between(lower, upper) : default;
    }

    /// <summary>Pixels from its original place up to the first free one.</summary>
    private float WantedLift(Rect own)
    {
        var (all, lift) = (World.Slot<Shown>().All, 0f);
        // Above one of them, it may overlap the next.
        for (var i = 0; i < all.Count * all.Count; i++)
        {
            var other = all[i % all.Count];
            if (other != this && other._distance < _distance && other._covered.Intersect(own with { Y = own.Y + lift }) is { Width: > 0, Height: > 0 })
                lift = other._covered.Top - own.Y;
        }

        return lift;
    }

    private void Lift(float metres)
    {
        _lift = metres;
        Transform.LocalPosition = _place + new Vector3(0, metres, 0);
    }

    private sealed class Shown
    {
        public readonly List<OverheadSpacing> All = [];
    }
}
