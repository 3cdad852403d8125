namespace Vortane.Core.Battle.Client;

/// <summary>
/// All that a client shows of a unit in a battle. It only reads the unit. Views are pooled: <see cref="Deinit"/>
/// removes everything that belongs to the unit, so that the view is as new for the next one.
/// </summary>
public sealed class BattleUnitView : SceneComponent, IAimTargetView, IFxHolder, IPoolObject
{
    [Authored, Fill(From.Own)] private UnitView _unitView = null!;
    [Authored] private Transform? _damageFxTarget;
    [Authored] private Transform? _damageReflectFxTarget;
    [Authored, Fill(From.Own | From.Children)] private UnitStateView _unitStateView = null!;
    [Authored, Fill(From.Own | From.Children)] private DamageZoneView _damageZoneView = null!;
    [Authored] private UnitViewTemplateRoster _templateRoster = null!;

    /// <summary>If it is off, the view turns into the direction of movement, because it has only one walking animation.</summary>
    [Authored] private bool _allowLocamotion = true;

    [Authored, Fill(From.Own | From.Children)] private Animator? _animator;

    /// <summary>Above the head.</summary>
    [Authored] private Transform? _upperVfxContainer;

    [Authored, Fill(From.Own | From.Children)] private AimTargetAudioHitFx? _audioHitFx;
    [Authored, Fill(From.Own | From.Children)] private UnitNetworkComponent[] _unitNetworkComponents = null!;

    private readonly Subscriptions _subscriptions = new();
    private readonly Dictionary<UnitEffectState, UnitViewVFX> _unitEffectViews = [];

    /// <summary>All particles of effects on this unit, with their templates. They are used again, because welders keep mending the same robots.</summary>
    private readonly List<(UnitViewVFX Template, SimpleParticlesUnitViewVFX Copy)> _effectParticles = [];

    private BodyRenderer[]? _renderers;
    private NetworkPlayerObjectComponent[]? _playerParts;

    /// <summary>Changes with each unit: assets that were loaded for an earlier unit are ignored.</summary>
    private int _run;

    private bool _isInitialized;
    private float _prevYRotationInput, _yRotationPredict;
    private WeaponSight? _weaponSight;
    private DamageZonePlayerSelector? _damageZonePlayerSelector;

    /// <summary>Raised once for each unit that it is given to.</summary>
    [field: Authored] public SceneEvent Initialized { get; private set; } = new();

    /// <summary>Null while it is in its pool.</summary>
    public UnitNetwork? UnitNetwork { get; private set; }

    /// <summary>Previews of the local player's abilities; null for all other units.</summary>
    public ImpactPredictionsController? ImpactPredictions { get; private set; }

    public AudioService? AudioService { get; private set; }
    public UnitConfig? UnitConfig => UnitNetwork?.UnitNetworkState.UnitConfig;
    public UnitView UnitView => _unitView;
    public DamageZoneView DamageZoneView => _damageZoneView;
    public Transform? DamageFxTarget => _damageFxTarget ?? Transform;
    public Transform? DamageReflectFxTarget => _damageReflectFxTarget ?? Transform;
    public Transform UpperVfxContainer => _upperVfxContainer ?? Transform;
    public IAimTargetAudioHitFx? AudioHitFx => _audioHitFx;
    public Transform? FxContainer => _unitStateView.FxContainer;
    public Transform? WorldFxContainer => Transform;
    public Transform MessagesContainer => _unitStateView.MessagesContainer;
    public Bar HealthBar => _unitStateView.HealthBar;
    public SegmentedBar? StaminaBar => _unitStateView.StaminaBar;
    public Bar? ReanimationBar => _unitStateView.ReanimationBar;
    public IBulletsView? BulletsView => _unitStateView.BulletsView;
    public UIEmotionMessage EmotionMessage => _unitStateView.EmotionMessage;

    /// <summary>The direction of the weapon in the present pose.</summary>
    public Vector3 WeaponViewDirection => (_unitView.WeaponView.OrNull()?.Transform ?? Transform).Forward;

    /// <summary>The renderers of the body, for additional materials.</summary>
    public IReadOnlyList<BodyRenderer> Renderers => _renderers ??= [.. SceneObject.GetAllBelow<BodyRenderer>(inactive: true)];

    /// <summary>Services that don't exist on a dedicated server are null.</summary>
    public void Init(
        UnitNetwork unit, IFxRoster? fxRoster, IUIBattleMediator? uiBattleMediator, IReadOnlyObjectCollection<uint, UnitNetwork> unitNetworks,
        AudioService? audioService, AreaRandom areaRandom)
    {
        Deinit();
        (UnitNetwork, AudioService) = (unit, audioService);
        Subscribe(unit);
        ShowState(unit);
        if (unit.UnitType == BattleUnitType.Bot)
            _unitStateView.EnemyEffectsView?.Init(unit.UnitNetworkEffects, unit.UnitNetworkState, uiBattleMediator);
        foreach (var component in _unitNetworkComponents)
            component.Init(this, audioService);
        _damageZoneView.Init(unit);
        if (unit.UnitType == BattleUnitType.Player)
            _damageZoneView.SetBaseActive(true);
        if (unit.IsLocalPlayer)
            AddPlayersAids(unit, unitNetworks, areaRandom);
        _isInitialized = true;
        Initialized.Invoke();
        fxRoster?.WorldFx.Respawn.Play(Transform);
        _unitStateView.EmotionMessage.Hide();
        EnableDeadStateView(unit.CurrentBehaviourState == BehaviourState.Dead);
        ShowWeapon(unit, fxRoster, _run).Forget();
    }

    public void Deinit()
    {
        _run++;
        _isInitialized = false;
        if (UnitNetwork is null)
            return;
        _subscriptions.Dispose();
        foreach (var component in _unitNetworkComponents)
            component.Deinit();
        _damageZonePlayerSelector?.Dispose();
        _damageZonePlayerSelector = null;
        ImpactPredictions?.Dispose();
        ImpactPredictions = null;
        UnitNetwork = null;
        // If the whole view is destroyed, nothing has to be restored.
        if (!this.Exists())
            return;
        _weaponSight.OrNull()?.SceneObject.Destroy();
        _weaponSight = null;
        _damageZoneView.Deinit();
        _unitStateView.BulletsView?.Deinit();
        _unitStateView.EnemyEffectsView?.OnPoolRelease();
        _unitView.SetWeaponView(null);
        RemoveEffects();
    }

    /// <summary>Switches between the objects for a downed unit and those for a living one.</summary>
    public void EnableDeadStateView(bool enabled)
    {
        SetActive(_unitStateView.HealthBar, !enabled);
        SetActive(_unitStateView.StaminaBar, !enabled);
        SetActive(_unitStateView.ReanimationBar, enabled && UnitNetwork is { UnitType: BattleUnitType.Player });
        SetActive(_weaponSight, !enabled);
        SetActive(_damageZoneView, !enabled);
    }

    public void SetHealthBarInvincibleState(bool isInvincible)
    {
        var bar = _unitStateView.HealthBar;
        bar.SetInvincibleState(isInvincible);
        // The local player's own bar is always visible.
        if (_unitStateView.BarAutoFader is { } autoFader)
            autoFader.SwitchedOn = !isInvincible && UnitNetwork is { IsLocalPlayer: false };
        if (isInvincible)
            bar.Fader.UnfadeInstantly();
    }

    /// <summary>For events of animation clips that need no reaction.</summary>
    [ClipEvent]
    public void AnimEventStub()
    {
    }

    void IPoolObject.OnGet()
    {
    }

    void IPoolObject.OnRelease() => Deinit();

    protected override void WhenDestroyed() => Deinit();

    protected override void Frame()
    {
        if (!_isInitialized || !UnitNetwork.Exists())
            return;
        Turn(UnitNetwork);
        if (_weaponSight.Exists())
            LeadSight(_weaponSight, UnitNetwork.UnitNetworkInput.YRotation);
    }

    private static void SetActive(SceneComponent? component, bool active)
    {
        if (component.Exists())
            component.SceneObject.Active = active;
    }

    private void Subscribe(UnitNetwork unit)
    {
        var (state, effects, view) = (unit.UnitNetworkState, unit.UnitNetworkEffects, _unitStateView);
        _subscriptions.Add<IReadOnlyHealth.Changed>(_ => view.HealthBar.SetCurrent(state.PhasesHealth), on => state.HealthChanged += on, off => state.HealthChanged -= off);
        _subscriptions.Add<IReadOnlyHealth.Changed>(_ => view.HealthBar.SetMax(state.PhasesMaxHealth), on => state.MaxHealthChanged += on, off => state.MaxHealthChanged -= off);
        if (view.StaminaBar is { } staminaBar)
            _subscriptions.Add<Action>(() => staminaBar.SetCurrentValue(state.Stamina), on => state.StaminaChanged += on, off => state.StaminaChanged -= off);
        _subscriptions.Add<Action<UnitEffectState>>(AddEffect, on => effects.OnAdd += on, off => effects.OnAdd -= off);
        _subscriptions.Add<Action<UnitEffectState>>(RemoveEffect, on => effects.OnRemove += on, off => effects.OnRemove -= off);
        if (unit.IsLocalPlayer)
            _subscriptions.Add<Action<float>>(_ => FaceInput(unit), on => unit.UnitNetworkInput.OnSetYRotation += on, off => unit.UnitNetworkInput.OnSetYRotation -= off);
        _subscriptions.Add(unit.LinkSpawnerView.Started, (_, _) => view.EffectMessage.ShowStrengtheningMessage());
        if (view.ReanimationBar is { } reanimationBar)
        {
            var progress = unit.ReanimationMechanic.Progress;
            _subscriptions.Add<Action>(() => reanimationBar.SetCurrent(progress.Ratio), on => progress.Changed += on, off => progress.Changed -= off);
        }
    }

    private void ShowState(UnitNetwork unit)
    {
        var (state, view) = (unit.UnitNetworkState, _unitStateView);
        var isOther = !unit.IsLocalPlayer;
        view.UnitName.SceneObject.Active = isOther && unit.UnitType == BattleUnitType.Player;
        view.UnitName.Content = state.PlayerName;
        view.UnitName.Color = view.NameColors.FriendColor;
        if (view.BarAutoFader is { } autoFader)
            autoFader.SwitchedOn = isOther;
        // For a boss: the health of all phases, as at every later change.
        view.HealthBar.SetInvincibleState(false);
        view.HealthBar.Set(state.PhasesHealth, state.PhasesMaxHealth);
        view.HealthBar.Color.UpdateColor(unit.IsLocalPlayer, unit.UnitType);
        if (isOther)
            view.HealthBar.Fader.FadeInstantly();
        if (view.StaminaBar is { } staminaBar && state.UnitConfig?.UnitActionRoster.TryGetAction(UnitActionTypes.Dodge, out var dodge) == true)
        {
            // Without the remainder: the bar would round it up to a part that never lights up.
            staminaBar.Init(state.MaxStamina - state.MaxStamina % dodge.StaminaCost, dodge.StaminaCost);
            staminaBar.SetCurrentValue(state.Stamina);
        }

        view.ReanimationBar?.Set(0, 1);
        view.ReanimationBar?.Fader.FadeInstantly();
        // Some of them are only for the player who owns the hero.
        foreach (var part in _playerParts ??= [.. view.SceneObject.GetAllBelow<NetworkPlayerObjectComponent>(inactive: true)])
            part.NetId = unit.NetId;
        view.BulletsView?.Init(state);
        foreach (var effect in unit.UnitNetworkEffects.States)
            AddEffect(effect);
    }

    /// <summary>Adds what only the local player sees of their own unit.</summary>
    private void AddPlayersAids(UnitNetwork unit, IReadOnlyObjectCollection<uint, UnitNetwork> unitNetworks, AreaRandom areaRandom)
    {
        _damageZonePlayerSelector = new(unit, unitNetworks);
        _weaponSight = World.Copy(_templateRoster.WeaponSight, Transform);
        _weaponSight.Init(this);
        _weaponSight.SetActive(true);
        ImpactPredictions = new(unit, _weaponSight, areaRandom);
        ImpactPredictions.Init();
        _prevYRotationInput = unit.UnitNetworkInput.YRotation;
        _yRotationPredict = 0;
    }

    private async Task ShowWeapon(UnitNetwork unit, IFxRoster? fxRoster, int run)
    {
        var weapon = unit.RangeWeapon;
        await _unitView.SetWeaponViewAsync(weapon);
        if (run == _run && unit.Exists() && _unitView.WeaponView is { } weaponView)
            weaponView.Init(unit, fxRoster?.WorldFx.WallImpact, weapon, _animator, AudioService);
    }

    private void AddEffect(UnitEffectState state)
    {
        // An effect that kills at once has ended before this is called.
        if (UnitNetwork?.UnitNetworkEffects.Contains(state) != true)
            return;
        if (MakesInvincible(state))
            SetHealthBarInvincibleState(true);
        if (_unitEffectViews.ContainsKey(state) || state.Config?.ViewVFX is not { } template)
            return;
        var vfx = TakeParticles(template) ?? CopyEffect(template);
        _unitEffectViews.Add(state, vfx);
        vfx.Init(state, this);
    }

    private SimpleParticlesUnitViewVFX? TakeParticles(UnitViewVFX template)
    {
        foreach (var (source, copy) in _effectParticles)
        {
            // Particles can end before their effect, which then still owns them.
            if (source != template || copy.SceneObject.Active || _unitEffectViews.ContainsValue(copy))
                continue;
            copy.SceneObject.Active = true;
            return copy;
        }

        return null;
    }

    private UnitViewVFX CopyEffect(UnitViewVFX template)
    {
        var vfx = World.Copy(template, Transform);
        if (vfx is SimpleParticlesUnitViewVFX particles)
        {
            particles.IsKept = true;
            _effectParticles.Add((template, particles));
        }

        return vfx;
    }

    private void RemoveEffect(UnitEffectState state)
    {
        if (MakesInvincible(state))
            SetHealthBarInvincibleState(false);
        if (_unitEffectViews.Remove(state, out var vfx) && vfx.Exists())
            vfx.Dispose();
    }

    private static bool MakesInvincible(UnitEffectState state) => state.Config is { Type: UnitEffectTypes.DamageZone, DamageZones.DefaultZone.IsShield: true };

    /// <summary>Removes the visuals of present effects, of those that are still fading, and of the last hits.</summary>
    private void RemoveEffects()
    {
        foreach (var (_, particles) in _effectParticles)
            particles.IsKept = false;
        _effectParticles.Clear();
        foreach (var vfx in _unitEffectViews.Values)
        {
            if (vfx.Exists())
                vfx.Remove();
        }

        _unitEffectViews.Clear();
        foreach (var vfx in SceneObject.GetAllBelow<UnitViewVFX>(inactive: true).ToArray())
            vfx.Remove();
        foreach (var fx in SceneObject.GetAllBelow<Fx>(inactive: true).ToArray())
            fx.InvokeReadyForRelease();
    }

    private void FaceInput(UnitNetwork unit) => Transform.EulerAngles = new Vector3(0, unit.UnitNetworkInput.YRotation, 0);

    private void Turn(UnitNetwork unit)
    {
        var input = unit.UnitNetworkInput;
        if (!unit.CanMove)
            Transform.LocalRotation = Quaternion.Identity;
        else if (!_allowLocamotion && input.Move.LengthSquared() >= 1e-10f)
            Transform.EulerAngles = new Vector3(0, input.YRotation - Angles.Signed(Vector2.UnitY, input.Move), 0);
        else if (float.IsPositiveInfinity(unit.UnitNetworkState.PropertiesProvider?.TurnSpeed ?? 0))
            FaceInput(unit);
        else
            Transform.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Turns the sight ahead of the hero, so that it seems to react at once.</summary>
    private void LeadSight(WeaponSight sight, float yRotation)
    {
        var target = _templateRoster.PredictYRotation * MathF.Sign(yRotation - _prevYRotationInput);
        _yRotationPredict += (target - _yRotationPredict) * Math.Clamp(World.Clock.Delta * _templateRoster.RotateLerpSpeed, 0, 1);
        sight.Transform.EulerAngles = new Vector3(0, yRotation + _yRotationPredict, 0);
        _prevYRotationInput = yRotation;
    }
}
