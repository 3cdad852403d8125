/*
 * Finds in each frame the zone of a bot's ring that faces the unit aiming at it, and moves the
 * edges of the old and the new zone through the blend shapes of the mesh. Init has to come first,
 * because Frame does nothing without a unit and a mesh; a hero gets no mesh and uses only the
 * sprites. The damage source and the fade of the base sprite are set from outside, and the next
 * frame picks up the source.
 */
namespace Vortane.Core.Battle.Client;

/// <summary>
/// The ring on the ground under a unit. For a bot it shows where it takes more or less damage, and opens on the side of
/// the player who aims at it; a hero has a plain ring.
/// </summary>
public sealed class DamageZoneView : SceneComponent
{
    /// <summary>Transitions a second.</summary>
    private const float TransitionSpeed = 5;

    private const int None = -1;

    [Authored] private MeshRenderer _damageZoneMeshFilter = null!;
    [Authored] private SpriteRenderer _baseSprite = null!;
    [Authored] private SpriteRenderer _heroBaseRingSprite = null!;
    [Authored] private BarColorRepository _colorRepository = null!;
    [Authored] private float _baseAlphaTransitionDuration = 0.18f;

    /// <summary>The progress of the transition for the edge of each zone.</summary>
    private readonly List<float> _damageZoneLerpValues = [];

    private UnitNetwork? _unit;
    private DamageZonesConfig? _config;
    private DamageZoneMesh? _zoneMesh;
    private Mesh? _mesh;
    private UnitNetwork? _damageSource;
    private Color _color;
    private int _selectedZoneIndex = None;
    /// <summary>
    /// True while edges may still have to move; it spares the mesh an update in frames where
    /// nothing changes.
    /// </summary>
    private bool _zonesViewIsDirty;
    private Tween? _baseFade;

    public void Init(UnitNetwork unit)
    {
        _unit = unit;
        _damageSource = null;
        SetUpRing();
        _heroBaseRingSprite.SceneObject.Active = unit.UnitType == BattleUnitType.Player;
        SetColor(GetColorScheme(unit));
        // A fade that is still running would go on changing the alpha that is set to 0 here.
        _baseFade?.Kill();
        _baseSprite.Color = _baseSprite.Color.WithAlpha(0);
        _baseSprite.SceneObject.Active = false;
    }

    public void Deinit()
    {
        _baseFade?.Kill();
        _unit = _damageSource = null;
    }

    public void SetBaseActive(bool isActive)
    {
        // No earlier fade may outlive this call: a fade-out that ended later would switch off a
        // ring that has just been opened.
        _baseFade?.Complete();
        _baseFade = null;
        var place = _baseSprite.SceneObject;
        if (isActive && !place.Active)
        {
            place.Active = true;
            _baseFade = _baseSprite.FadeTo(_color.A, _baseAlphaTransitionDuration);
        }
        else if (!isActive && place.Active)
        {
            _baseFade = _baseSprite.FadeTo(0, _baseAlphaTransitionDuration).OnEnd(() => place.Active = false);
        }
    }

    /// <summary>Sets the player's unit that aims at this one: the ring opens on its side.</summary>
    public void SetDamageSource(UnitNetwork unit) => _damageSource = unit;

    public void ResetDamageSource() => _damageSource = null;

    public Color GetColorScheme(UnitNetwork unit)
    {
        // The local player has to be tested first, because by unit type alone it would get the
        // friends' colour.
        if (unit.IsLocalPlayer)
            return _colorRepository.SelfColor;
        return unit.UnitType == BattleUnitType.Bot ? _colorRepository.EnemyColor : _colorRepository.FriendColor;
    }

    public void SetColor(Color color)
    {
        _color = color;
        // The sprite keeps its current alpha, which belongs to the fade, so a new colour does not
        // reveal a closed ring.
        _baseSprite.Color = color.WithAlpha(_baseSprite.Color.A);
        _heroBaseRingSprite.Color = color;
    }

    protected override void Frame()
    {
        if (_mesh is null || !_unit.Exists())
            return;
        // When the zones of a living bot change, the ring is built anew with no zone selected, so
        // a faced zone opens again from 0 in this same frame.
        if (_unit.DamageZonesConfig != _config)
            SetUpRing();
        Select(FindFacedZone());
        if (_zonesViewIsDirty)
            MoveEdges();
    }

    private void SetUpRing()
    {
        var isBot = _unit!.UnitType == BattleUnitType.Bot;
        _damageZoneMeshFilter.SceneObject.Active = isBot;
        _damageZoneLerpValues.Clear();
        _selectedZoneIndex = None;
        _zonesViewIsDirty = false;
        _mesh = null;
        if (!isBot)
            return;
        _config = _unit.DamageZonesConfig;
        _zoneMesh = DamageZoneMeshCache.Get(World, _config);
        _damageZoneMeshFilter.SharedMesh = _zoneMesh.SharedMesh;
        // One value for each blend shape, so that an index means the same edge in both lists. They
        // start at 1, the end of a transition.
        foreach (var _ in _zoneMesh.BlendShapes)
            _damageZoneLerpValues.Add(1);
        _mesh = _damageZoneMeshFilter.Mesh;
    }

    /// <summary>
    /// Without a living source the result is None, which makes the last open zone close. The vector
    /// runs from the aiming unit to this one.
    /// </summary>
    private int FindFacedZone() =>
        _damageSource.IsNullDestroyedOrDead() ? None : _config!.GetDamageZoneIndex(_unit!.Position - _damageSource!.Position, _unit.ForwardAxis);

    private void Select(int index)
    {
        if (index == _selectedZoneIndex)
            return;
        // Both edges start again from 0: on a change from zone 1 to zone 2, zone 1 closes while
        // zone 2 opens.
        Restart(_selectedZoneIndex);
        Restart(index);
        _selectedZoneIndex = index;
        _zonesViewIsDirty = true;
    }

    private void Restart(int index)
    {
        // None is -1 and fails this test, so a first selection restarts just the new zone and a
        // lost source just the old one.
        if (index >= 0 && index < _damageZoneLerpValues.Count)
            _damageZoneLerpValues[index] = 0;
    }

    private void MoveEdges()
    {
        // Each edge that moves raises the flag again; the first pass that finds all of them past 1
        // leaves it down, and the work stops until the next selection.
        _zonesViewIsDirty = false;
        for (var i = 0; i < _damageZoneLerpValues.Count; i++)
        {
            if (_damageZoneLerpValues[i] > 1)
                continue;
            // With a RealDelta of 0.02 a step is 0.02 * 5 = 0.1, so an edge takes about ten
            // frames, or 0.2 seconds. The selected zone then gets 0.1, 0.2 and so on, the closing
            // one 0.9, 0.8.
            var progress = _damageZoneLerpValues[i] += World.Clock.RealDelta * TransitionSpeed;
            _zoneMesh!.BlendShapes[i].Apply(_mesh!, i == _selectedZoneIndex ? progress : 1 - progress);
            _zonesViewIsDirty = true;
        }

        if (_zonesViewIsDirty)
            _mesh!.Changed();
    }
}
