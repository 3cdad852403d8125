/*
 * Binds a pooled card to a unit and keeps its bars, score, status sign and indicators up to date.
 * Init detaches the card from its last unit, shows the present state and subscribes to changes;
 * Detach undoes this on release, on destruction and before the next Init. Name and score do not
 * come from those subscriptions: callers push them through the UpdateData methods. The status sign
 * is worked out from the unit's health and reanimation mechanic each time, so it can be shown
 * again whenever the animator has been reset.
 */
namespace Vortane.Core.UI.Hud.Score;

/// <summary>The card of a player in the battle. It follows one unit at a time, while it is out of its pool.</summary>
public sealed class TeammatePanel : SceneComponent, IPoolObject
{
    private static readonly int ResetAnimation = Animator.HashOf("Reset");
    private static readonly int DefaultAnimation = Animator.HashOf("Default");
    private static readonly int KnockdownAnimation = Animator.HashOf("Knockdown");
    private static readonly int ReanimationAnimation = Animator.HashOf("Reanimation");
    /// <summary>
    /// The triggers that exclude one another. Reset is left out, so the status shown during Init
    /// does not withdraw the reset fired just before it.
    /// </summary>
    private static readonly int[] Signs = [DefaultAnimation, KnockdownAnimation, ReanimationAnimation];

    private readonly Subscriptions _subscriptions = new();

    [Authored] private Image _heroIcon = null!;
    [Authored] private Image _userClassIcon = null!;
    [Authored] private Text _userName = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIEmotionMessage _emotionMessage = null!;
    [Authored] private Text _score = null!;
    [Authored] private Bar _healthBar = null!;
    [Authored, Fill(From.Children, inactive: true)] private EnergyBar _energyBar = null!;
    [Authored, Fill(From.Children, inactive: true)] private UIUnitEffectsView _unitEffectsView = null!;
    [Authored, Fill(From.Children, inactive: true)] private UILinkAbilityIndicator _linkAbilityIndicator = null!;
    [Authored, Fill(From.Children, inactive: true)] private UITeammateSpeechIndicator _speechIndicator = null!;
    [Authored, Fill(From.Own)] private Animator _animator = null!;

    /// <summary>How fast the score counts up; 0 shows it at once.</summary>
    [Authored] private float _scorePerSecond;

    [Authored] private HeroClassSpriteMap _heroClassIcons = null!;

    private PlayerService _playerService = null!;
    private UnitNetwork? _unit;
    private Tween? _scoreTween;
    /// <summary>
    /// The number on the card now. During a count it lags behind CurrentScore, and the next count
    /// starts from it, so an interrupted one goes on without a jump.
    /// </summary>
    private int _displayedScore;

    /// <summary>The score that it shows or counts up to.</summary>
    public int CurrentScore { get; private set; }

    public bool IsLocalPlayer { get; private set; }

    [Inject]
    public void Constructor(PlayerService playerService) => _playerService = playerService;

    public void Init(UnitNetwork unit)
    {
        Detach();
        _unit = unit;
        // Has to be set before ShowState, which colours the health bar by it.
        IsLocalPlayer = unit.IsLocalPlayer;
        _animator.Trigger(ResetAnimation);
        ShowState(unit.UnitNetworkState);
        ShowReanimation(unit.ReanimationMechanic);
        _unitEffectsView.Init(unit.UnitNetworkEffects);
        _linkAbilityIndicator.Init(unit.LinkSpawnerView);
        ClearEmotion();
    }

    public void UpdateDataDiscrete(string userName, int score)
    {
        UpdateUserName(userName);
        CurrentScore = score;
        ShowScore(score);
    }

    public void UpdateDataAnimated(string userName, int score)
    {
        UpdateUserName(userName);
        CurrentScore = score;
        _scoreTween?.Kill();
        _scoreTween = null;
        // The duration follows from the distance: from 100 to 250 at 50 per second takes 3
        // seconds. Math.Abs keeps it positive when the score falls, and the check above it rules
        // out a division by zero.
        if (_scorePerSecond <= 0)
            ShowScore(score);
        else
            _scoreTween = World.Tweens.To(() => _displayedScore, ShowScore, score, Math.Abs(score - _displayedScore) / _scorePerSecond, this);
    }

    public void UpdateUserName(string userName) => _userName.Content = userName;

    public void SetEmotion(UnitEmotionConfig config) => _emotionMessage.ShowEmotion(config);

    public void ClearEmotion() => _emotionMessage.Hide();

    void IPoolObject.OnGet()
    {
    }

    void IPoolObject.OnRelease() => Detach();

    // Its animator is reset when the panel is hidden.
    protected override void WhenEnabled() => ShowStatus();

    protected override void WhenDestroyed() => Detach();

    private void ShowState(UnitNetworkState state)
    {
        var config = state.UnitConfig;
        // The icon of the player's avatar wins; if the avatar is unknown or has no icon, the
        // unit's own sprite is used, or none without a config.
        _heroIcon.Sprite = _playerService.AvatarConfigs.GetValueOrDefault(state.PlayerAvatarId ?? "")?.Icon ?? config?.Sprite;
        _userClassIcon.Sprite = config?.Hero is { } hero ? _heroClassIcons.Get(hero.Class) : null;
        _healthBar.Set(state.Health, state.MaxHealth);
        _healthBar.Color.UpdateColor(IsLocalPlayer, state.UnitType);
        _energyBar.Set(state.Energy, state.MaxEnergy);
        _energyBar.SetCurrent(state.Energy);
        _speechIndicator.Initialize(state.PlayerId, state.PlayerName);
        // These handlers capture this unit's state, so they must be disposed before the card
        // follows another unit, or the old one would go on moving its bars.
        _subscriptions.Add<IReadOnlyHealth.Changed>(_ => ShowHealth(state), on => state.HealthChanged += on, off => state.HealthChanged -= off);
        _subscriptions.Add<IReadOnlyHealth.Changed>(_ => _healthBar.SetMax(state.MaxHealth), on => state.MaxHealthChanged += on, off => state.MaxHealthChanged -= off);
        _subscriptions.Add<IEnergy.Changed>(_ => _energyBar.SetCurrent(state.Energy), on => state.EnergyChanged += on, off => state.EnergyChanged -= off);
        ShowStatus();
    }

    private void ShowReanimation(ReanimationMechanicComponent mechanic)
    {
        _subscriptions.Add(mechanic.Activated, ShowStatus);
        // Completion shows the default sign without looking at health, while the other two events
        // work the sign out anew.
        _subscriptions.Add(mechanic.Completed, () => Show(DefaultAnimation));
        _subscriptions.Add(mechanic.Deactivated, ShowStatus);
    }

    private void ShowHealth(UnitNetworkState state)
    {
        ShowStatus();
        _healthBar.SetCurrent(state.Health);
    }

    /// <summary>
    /// Health above 0, or no unit, gives the default sign. At 0 or below, an active mechanic gives
    /// reanimation and an inactive one knockdown.
    /// </summary>
    private void ShowStatus()
    {
        if (_unit is null || _unit.UnitNetworkState.Health > 0)
            Show(DefaultAnimation);
        else
            Show(_unit.ReanimationMechanic.IsActive ? ReanimationAnimation : KnockdownAnimation);
    }

    /// <summary>Of several changes in one frame only the last one is shown.</summary>
    private void Show(int sign)
    {
        // A trigger stays set until a transition uses it, so an older sign left set could still
        // play after the new one.
        foreach (var other in Signs)
            _animator.ResetTrigger(other);
        _animator.Trigger(sign);
    }

    private void ShowScore(int score)
    {
        _displayedScore = score;
        _score.Content = $"{score}";
    }

    /// <summary>
    /// May run several times in a row, and also before the first Init. Init adds to _subscriptions
    /// again afterwards, so disposing them must leave the collection usable.
    /// </summary>
    private void Detach()
    {
        _unit = null;
        _subscriptions.Dispose();
        _scoreTween?.Kill();
        _scoreTween = null;
        _speechIndicator.Deinitialize();
        _linkAbilityIndicator.Deinit();
        _unitEffectsView.OnPoolRelease();
    }
}
