namespace Vortane.Core.UI;

/// <summary>
/// The status effects of a robot, above its head, and whether an ability of the local player's hero would detonate one
/// of them. Several changes in one frame cause only one update.
/// </summary>
public sealed class UIEnemyEffectsView : SceneComponent
{
    [Authored] private UIItem _detonationAbilityItem = null!;

    /// <summary>In the order in which they are shown.</summary>
    [Authored] private UIItem[] _effectItems = [];

    private readonly Subscriptions _subscriptions = new();

    /// <summary>The effects that the abilities of the local player's hero detonate.</summary>
    private readonly HashSet<UnitEffectConfig> _replaceableUnitEffects = [];

    private UnitNetworkEffects? _unitNetworkEffects;
    private UnitNetworkState _unitNetworkState = null!;
    private IUIBattleMediator? _battleMediator;

    /// <summary>
    /// The config whose abilities have been read. A robot may appear before the local player's hero does, and the hero
    /// may change its config.
    /// </summary>
    private UnitConfig? _hero;

    private bool _isDirty;

    private AbilityButtonDetonation? Marker => _battleMediator.OrNull()?.InputMediator.AbilityButton.Detonation;

    /// <param name="battleMediator">Provides the local player's hero and its buttons.</param>
    public void Init(UnitNetworkEffects unitNetworkEffects, UnitNetworkState unitNetworkState, IUIBattleMediator? battleMediator)
    {
        OnPoolRelease();
        (_unitNetworkEffects, _unitNetworkState, _battleMediator) = (unitNetworkEffects, unitNetworkState, battleMediator);
        _subscriptions.Add<Action<UnitEffectState>>(OnEffectsChanged, on => unitNetworkEffects.OnAdd += on, off => unitNetworkEffects.OnAdd -= off);
        _subscriptions.Add<Action<UnitEffectState>>(OnEffectsChanged, on => unitNetworkEffects.OnRemove += on, off => unitNetworkEffects.OnRemove -= off);
        _subscriptions.Add<Action>(MarkDirty, on => unitNetworkState.BehaviourStateChanged += on, off => unitNetworkState.BehaviourStateChanged -= off);
        MarkDirty();
    }

    public void SetDetonationIcon(Sprite? sprite) => _detonationAbilityItem.Show(sprite);

    public void HideDetonationIcon() => _detonationAbilityItem.Hide();

    /// <summary>Releases the robot, also on the player's buttons.</summary>
    public void OnPoolRelease()
    {
        _subscriptions.Dispose();
        if (_unitNetworkEffects is null)
            return;
        Marker?.RemoveDetonationUnit(this);
        (_unitNetworkEffects, _battleMediator, _hero) = (null, null, null);
        _replaceableUnitEffects.Clear();
        HideFrom(0);
    }

    protected override void WhenCreated()
    {
        HideDetonationIcon();
        HideFrom(0);
    }

    protected override void Frame()
    {
        if (_unitNetworkEffects is not { } effects)
            return;
        if (_battleMediator?.PlayerUnit is { UnitNetworkState: var hero } && hero.UnitConfig != _hero)
            ReadAbilities(hero);
        if (!_isDirty)
            return;
        _isDirty = false;
        MarkDetonation(effects.States);
        ShowEffects(effects.States);
    }

    protected override void WhenDestroyed() => OnPoolRelease();

    private void OnEffectsChanged(UnitEffectState state) => MarkDirty();

    private void MarkDirty() => _isDirty = true;

    private void ReadAbilities(UnitNetworkState hero)
    {
        _hero = hero.UnitConfig;
        _replaceableUnitEffects.Clear();
        foreach (var impact in hero.PropertiesProvider?.Impacts.AllImpacts ?? [])
        {
            foreach (var affect in impact.Config?.Effects.SelectMany(effect => effect.AffectData) ?? [])
                _replaceableUnitEffects.UnionWith(affect.UnitEffectReplacements.Select(replacement => replacement.ReplaceableEffect));
        }

        MarkDirty();
    }

    private void MarkDetonation(IReadOnlyList<UnitEffectState> states)
    {
        if (_replaceableUnitEffects.Count == 0 || Marker is not { } marker)
            return;
        foreach (var state in states)
        {
            if (state.Config is not { } config || !_replaceableUnitEffects.Contains(config))
                continue;
            marker.AddDetonationUnit(this);
            return;
        }

        marker.RemoveDetonationUnit(this);
    }

    private void ShowEffects(IReadOnlyList<UnitEffectState> states)
    {
        var shown = 0;
        if (_unitNetworkState.BehaviourState != BehaviourState.Dead)
        {
            for (var i = 0; i < states.Count && shown < _effectItems.Length; i++)
            {
                if (states[i].Config?.Sprite is { } sprite)
                    _effectItems[shown++].Show(sprite);
            }
        }

        HideFrom(shown);
    }

    private void HideFrom(int index)
    {
        for (; index < _effectItems.Length; index++)
            _effectItems[index].Hide();
    }
}
