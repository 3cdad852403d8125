namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Makes a unit visible on a client, and connects the local player's unit to the camera and the interface.</summary>
public sealed class UnitViewSpawner : NetComponent
{
    [Authored, Fill(From.Own)] private UnitNetwork _unit = null!;
    [Authored] private Transform _viewContainer = null!;

    private ITemplateFactory _templateFactory = null!;

    /// <summary>Null on a dedicated server, like the following fields.</summary>
    private BattleCamera? _battleCamera;
    private IUIBattleMediator? _uiBattleMediator;
    private IUIService? _uiService;
    private IFxRoster? _fxRoster;
    private AudioService? _audioService;
    private IReadOnlyObjectCollection<uint, UnitNetwork> _unitCollections = null!;
    private IReadOnlyUnitViewPoolRepository? _poolRepository;
    private AreaRandom _areaRandom = null!;

    /// <summary>The template of the present view, which leads back to its pool.</summary>
    private BattleUnitView? _template;

    /// <summary>Null while the unit is not shown here.</summary>
    public BattleUnitView? View { get; private set; }

    /// <summary>
    /// Where the unit is drawn. It glides while the unit itself moves in steps, so whatever is shown at a unit belongs
    /// here; elsewhere it would tremble beside it.
    /// </summary>
    public Transform ViewContainer => _viewContainer;

    /// <summary>The <see cref="ViewContainer"/> of a unit, or another object itself.</summary>
    public static Transform PlaceOf(NetObject shown) => shown.Get<UnitViewSpawner>()?.ViewContainer ?? shown.Transform;

    [Inject]
    public void ComponentConstructor(
        IFxRoster? fxRoster, BattleCamera? battleCamera, IUIBattleMediator? uiBattleMediator, IReadOnlyObjectCollection<uint, UnitNetwork> unitNetworks,
        IUIService? uiService, AudioService? audioService, ITemplateFactory templateFactory, IReadOnlyUnitViewPoolRepository? poolRepository,
        AreaRandom areaRandom)
    {
        _fxRoster = fxRoster;
        _battleCamera = battleCamera;
        _uiBattleMediator = uiBattleMediator;
        _unitCollections = unitNetworks;
        _uiService = uiService;
        _audioService = audioService;
        _templateFactory = templateFactory;
        _poolRepository = poolRepository;
        _areaRandom = areaRandom;
    }

    /// <summary>Called on a client as soon as the unit is in the battle.</summary>
    public void Init()
    {
        if (!CheckClient())
            return;
        if (IsLocalPlayer)
            ShowPlayer();
        SpawnView();
        _unit.UnitNetworkState.UnitConfigChanged += OnUnitConfigChanged;
    }

    public void Deinit()
    {
        if (!CheckClient())
            return;
        if (IsLocalPlayer)
        {
            _battleCamera.OrNull()?.StopFollowing();
            _uiBattleMediator.OrNull()?.Hud.SpecialProgressBars.RemoveObservableUnit();
        }

        _unit.UnitNetworkState.UnitConfigChanged -= OnUnitConfigChanged;
        UnspawnView();
    }

    protected override void WhenServerStarts()
    {
        // A server without a client shows nothing, so the unit need not glide from step to step.
        if (IsServerOnly && _viewContainer.GetAbove<BetweenSteps>() is { } glide)
            glide.SwitchedOn = false;
    }

    private void ShowPlayer()
    {
        _battleCamera?.StartFollowing(_viewContainer);
        if (_uiBattleMediator is { } mediator)
        {
            mediator.PlayerUnit = _unit;
            mediator.EnableGameplayMode();
            mediator.Hud.SpecialProgressBars.SetObservableUnit(_unit.UnitNetworkEffects, _unit.UnitNetworkState);
        }

        _uiService?.Hide<UILoadingScreen>();
    }

    private void OnUnitConfigChanged(UnitConfig? old, UnitConfig? now) => SpawnView();

    private void SpawnView()
    {
        if (_unit.UnitNetworkState.UnitConfig is not { } config)
            return;
        UnspawnView();
        _template = config.View;
        View = _poolRepository?.Contains(_template) == true ? _poolRepository.Get(_template).Get() : _templateFactory.Instantiate(_template);
        View.Transform.SetParent(_viewContainer, keepWorld: false);
        View.Init(_unit, _fxRoster, _uiBattleMediator, _unitCollections, _audioService, _areaRandom);
    }

    private void UnspawnView()
    {
        if (View.Exists())
        {
            if (_poolRepository?.Contains(_template!) == true)
                _poolRepository.Get(_template!).Release(View);
            else
                View.SceneObject.Destroy();
        }

        View = null;
    }
}
