/*
 * Moves a player's hero by its owner's keys and gives it a view on clients. The owning client
 * reads the keys in Frame and calls Walk when the direction changes; where Relay returns false,
 * Walk keeps the direction in _wanted. FixedStep turns that into velocity and rotation, on the
 * server only. The animation does not use _wanted: Frame measures how far the transform has really
 * moved. Init sets the synced player id and config, and the config is what Dress needs to build
 * the view.
 */
using Vortane.Core.Battle.Client;
using Vortane.Core.Client.Audio;
using Vortane.Core.UI.Screens;

namespace Vortane.Core;

/// <summary>A hero that walks where its player wants.</summary>
public sealed class UnitNetwork : NetComponent
{
    [Authored] private Body _body = null!;
    [Authored] private Transform _viewContainer = null!;
    [Authored] private SoundClip[] _steps = [];
    [Authored] private ParticleSystem _dust = null!;

    private readonly SyncVar<UnitConfig?> _config;
    private readonly SyncVar<string?> _playerId = new();
    private Vector2 _wanted;
    private Vector2 _sent;
    private Vector3 _lastPosition;
    private BattleCamera? _camera;
    private IUIService? _uiService;
    private AudioService? _audioService;
    private SceneObject? _view;
    private Animator? _animator;
    private float _speed;

    /// <summary>
    /// Dress is tried from here and from WhenClientStarts, so the view appears whichever of config
    /// and client start comes last.
    /// </summary>
    public UnitNetwork() => _config = new((_, _) => Dress());

    public string PlayerId => _playerId.Value ?? "";

    public UnitNetworkState UnitNetworkState => Get<UnitNetworkState>()!;
    public ImpactState ImpactState => Get<ImpactState>()!;

    /// <summary>A dedicated server has neither a camera nor screens.</summary>
    [Inject]
    public void ComponentConstructor(BattleCamera? camera = null, IUIService? uiService = null, AudioService? audioService = null) =>
        (_camera, _uiService, _audioService) = (camera, uiService, audioService);

    public void Init(string playerId, UnitConfig config)
    {
        _playerId.Value = playerId;
        _config.Value = config;
    }

    [Command]
    public void Walk(Vector2 direction)
    {
        if (Relay(direction))
            return;
        // NaN or infinite input is dropped and the last direction stays. Longer input is cut to
        // length 1, so (1, 1) becomes about (0.71, 0.71) and diagonals are no faster.
        if (float.IsFinite(direction.X) && float.IsFinite(direction.Y))
            _wanted = direction.LengthSquared() > 1 ? Vector2.Normalize(direction) : direction;
    }

    /// <summary>On the server: the unit has nobody any more who says where to go.</summary>
    public void Stop() => _wanted = Vector2.Zero;

    protected override void WhenClientStarts()
    {
        _lastPosition = Transform.Position;
        Dress();
        if (!IsLocalPlayer)
            return;
        _camera?.StartFollowing(_viewContainer);
        _uiService?.Hide<UILoadingScreen>();
    }

    protected override void FixedStep()
    {
        if (!IsServer)
            return;
        var velocity = new Vector3(_wanted.X, 0, _wanted.Y) * (_config.Value?.Speed ?? 0);
        // Keeps the body's own vertical speed, so walking does not cancel a fall.
        _body.Velocity = velocity with { Y = _body.Velocity.Y };
        // Standing still gives no direction to look in, so the last heading stays. A step of 0.02
        // s turns by at most 14.4.
        if (velocity != Vector3.Zero)
            Transform.Rotation = Angles.RotateTowards(Transform.Rotation, Angles.LookRotation(velocity), 720 * World.Clock.Delta);
    }

    protected override void Frame()
    {
        if (IsLocalPlayer)
            ReadInput();
        // Seen from its way: so it is the same on every side.
        var passed = World.Clock.Delta;
        // The way is divided by this time below, so a frame without time must stop here.
        if (passed <= 0)
            return;
        var way = (Transform.Position - _lastPosition) with { Y = 0 };
        _lastPosition = Transform.Position;
        // Closes part of the gap to the measured speed: at 60 frames a second 12/60 = 0.2 of it.
        // The cap of 1 stops long frames from overshooting.
        _speed += (way.Length() / passed - _speed) * Math.Min(passed * 12, 1);
        var part = Math.Min(_speed / (_config.Value?.Speed ?? 1), 1);
        _animator?.Set("Forward", part);
        // Quick feet for short legs, or they would slide.
        _animator?.Set("MoveSpeedMultiplier", 1 + 0.35f * part);
    }

    private void ReadInput()
    {
        var direction = new Vector2(
            Held("<Keyboard>/d", "<Keyboard>/rightArrow") - Held("<Keyboard>/a", "<Keyboard>/leftArrow"),
            Held("<Keyboard>/w", "<Keyboard>/upArrow") - Held("<Keyboard>/s", "<Keyboard>/downArrow"));
        // Only changes are sent: a held key costs one command, and its release sends zero once.
        if (direction == _sent)
            return;
        _sent = direction;
        Walk(direction);
    }

    private float Held(string key, string other) => Math.Max(World.Input.Read(key).X, World.Input.Read(other).X);

    private void Dress()
    {
        // The check of _view makes repeated calls harmless, but also means that a later config
        // does not replace the view.
        if (!IsClient || _config.Value is not { } config || _view is not null)
            return;
        _view = World.Copy(config.View, _viewContainer).SceneObject;
        _animator = _view.Get<Animator>();
        _view.Add<Footsteps>().Init(_audioService, _steps, _dust);
    }
}
