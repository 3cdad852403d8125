namespace Vortane.Core.Battle.Client;

/// <summary>All that a client shows of a unit in a battle.</summary>
public sealed class BattleUnitView : SceneComponent, IAimTargetView, IFxHolder, IPoolObject
{
    [Authored, Fill(From.Own)] private UnitView _unitView = null!;
    [Authored] private Transform? _damageFxTarget;
    [Authored] private Transform? _damageReflectFxTarget;
    [Authored, Fill(From.Own | From.Children)] private AimTargetAudioHitFx? _audioHitFx;
    [Authored, Fill(From.Own | From.Children)] private UnitNetworkComponent[] _unitNetworkComponents = null!;

    /// <summary>Once for each unit that it is given to.</summary>
    [field: Authored] public SceneEvent Initialized { get; private set; } = new();

    /// <summary>None while it lies in its pool.</summary>
    public UnitNetwork? UnitNetwork { get; private set; }

    public AudioService? AudioService { get; private set; }
    public UnitConfig? UnitConfig => UnitNetwork?.UnitNetworkState.UnitConfig;
    public UnitView UnitView => _unitView;
    public Transform? DamageFxTarget => _damageFxTarget ?? Transform;
    public Transform? DamageReflectFxTarget => _damageReflectFxTarget ?? Transform;
    public IAimTargetAudioHitFx? AudioHitFx => _audioHitFx;
    public Transform? FxContainer => Transform;
    public Transform? WorldFxContainer => Transform;

    /// <summary>Services that a dedicated server lacks are none.</summary>
    public void Init(
        UnitNetwork unit, IFxRoster? fxRoster, IUIBattleMediator? uiBattleMediator, IReadOnlyObjectCollection<uint, UnitNetwork> unitNetworks,
        AudioService? audioService, AreaRandom areaRandom)
    {
        UnitNetwork = unit;
        AudioService = audioService;
        foreach (var component in _unitNetworkComponents)
            component.Init(this, audioService);
        Initialized.Invoke();
    }

    public void Deinit()
    {
        if (UnitNetwork is null)
            return;
        foreach (var component in _unitNetworkComponents)
            component.Deinit();
        UnitNetwork = null;
    }

    /// <summary>Shows what belongs to a downed unit in place of what belongs to a living one.</summary>
    public void EnableDeadStateView(bool enabled)
    {
    }

    void IPoolObject.OnGet()
    {
    }

    void IPoolObject.OnRelease() => Deinit();

    protected override void WhenDestroyed() => Deinit();
}
