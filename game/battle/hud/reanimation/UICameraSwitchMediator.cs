namespace Vortane.Core.UI;

/// <inheritdoc cref="IUICameraSwitchMediator"/>
public sealed class UICameraSwitchMediator : SceneComponent, IUICameraSwitchMediator
{
    [Authored, Fill(From.Own)] private UISmoothActivator _smoothActivator = null!;
    [Authored, Fill(From.Children, inactive: true)] private Button _switchTargetButton = null!;
    [Authored, Fill(From.Children, inactive: true)] private Text _unitNameLabel = null!;

    /// <summary>The title above the name: it says whether this is another player's hero.</summary>
    [Authored] private LocalText _unitNameTitle = null!;

    [Authored] private Term _otherUnitTerm = "";
    [Authored] private Term _playerUnitTerm = "";

    private BattleCamera _battleCamera = null!;
    private IEnumerable<UnitNetwork> _nonPlayerUnits = [];

    /// <summary>The others, as they were at the beginning of this round through all heroes.</summary>
    private UnitNetwork[] _round = [];

    private UnitNetwork? _playerUnit;

    /// <summary>The index of the next hero to watch; after the last one it is the local player's own.</summary>
    private int _next;

    public bool IsActive => _smoothActivator.IsActive;

    [Inject]
    public void Constructor(BattleCamera battleCamera) => _battleCamera = battleCamera;

    public void SetNonPlayerUnits(IEnumerable<UnitNetwork> units) => (_nonPlayerUnits, _next) = (units, 0);

    public void SetPlayerUnit(UnitNetwork unit) => _playerUnit = unit;

    public void EnableFreeSwitchingMode()
    {
        _smoothActivator.Activate();
        SwitchToUnit(_playerUnit);
    }

    public void EnableOnlyPlayerMode()
    {
        SwitchToUnit(_playerUnit);
        _smoothActivator.Deactivate();
    }

    /// <summary>Switches to the next hero who still stands; after the last one, back to the local player's own.</summary>
    public void SwitchTarget()
    {
        if (_next == 0)
            _round = [.. _nonPlayerUnits];
        while (_next < _round.Length)
        {
            var unit = _round[_next++];
            // A client uses the object of a hero who has left the battle again, perhaps for a robot.
            if (unit.IsDestroyedOrDead || !unit.View.Exists() || unit.UnitType != BattleUnitType.Player)
                continue;
            SwitchToUnit(unit);
            return;
        }

        _next = 0;
        SwitchToUnit(_playerUnit);
    }

    protected override void WhenStarted() => _switchTargetButton.Clicked.Add(SwitchTarget);

    protected override void Frame()
    {
        // The watched hero has left the battle.
        if (IsActive && !_battleCamera.IsTickable)
            SwitchTarget();
    }

    private void SwitchToUnit(UnitNetwork? unit)
    {
        unit = unit.OrNull();
        _unitNameTitle.Term = unit == _playerUnit ? _playerUnitTerm : _otherUnitTerm;
        _unitNameLabel.Content = unit?.UnitNetworkState.PlayerName ?? "";
        if (unit?.View.OrNull() is { } view)
            _battleCamera.StartFollowing(view.Transform);
    }
}
