/*
 * Drives one value of the unit's material from a curve after a hit. Init sets the colour and
 * listens to the damage service; OnDamaged only stores the time, and Frame reads the curve at the
 * time passed since then. The start time is the whole state: null means that no flash runs, and
 * another hit during a flash starts it from the beginning.
 */
namespace Vortane.Core.Battle.Client.Unit;

/// <summary>Makes a unit flash that the local player has hit.</summary>
public sealed class DamageBlinkEffect : UnitNetworkComponent
{
    [Authored, Fill(From.Own | From.Children)] private BodyRenderer? _meshRenderer;

    /// <summary>The strength of the flash over the time in seconds.</summary>
    [Authored] private Curve _flashPower = new();

    [Authored] private Color _flashColor = Color.White;
    [Authored] private string _flashColorPropertyName = Material.FlashColor;
    [Authored] private string _flashPowerPropertyName = Material.FlashPower;

    private IDamageService _damageService = null!;
    private double? _flashStart;

    [Inject]
    public void ComponentConstructor(IDamageService damageService) => _damageService = damageService;

    public override void Init(BattleUnitView unitView, AudioService? audioService)
    {
        base.Init(unitView, audioService);
        if (_meshRenderer?.Material is { } material)
            material.SetColor(_flashColorPropertyName, _flashColor);
        else
            World.Log.Warning($"{nameof(DamageBlinkEffect)} {Unit} {_meshRenderer} is null");
        Subscriptions.Add<Action<DamageEventData>>(OnDamaged, on => _damageService.Damaged += on, off => _damageService.Damaged -= off);
    }

    public override void Deinit()
    {
        base.Deinit();
        _flashStart = null;
        // Frame writes nothing once the start is null, so a flash cut short here would leave the
        // unit bright without this reset.
        SetPower(0);
    }

    /// <summary>Ends the flash. The unit keeps its present brightness.</summary>
    public void StopFlash() => _flashStart = null;

    protected override void Frame()
    {
        if (_flashStart is not { } start)
            return;
        var passed = (float)(World.Clock.Now - start);
        if (passed >= _flashPower.EndTime)
            _flashStart = null;
        // The time is capped so that the last write gives the curve's final value: with a curve of
        // 0.2 seconds and 0.25 passed, it reads the value at 0.2.
        SetPower(_flashPower.At(Math.Min(passed, _flashPower.EndTime)));
    }

    private void OnDamaged(DamageEventData data)
    {
        if (Unit.Exists() && data.ReceiverNetId == Unit.NetId && IsLocalPlayer(data.CasterNetId))
            _flashStart = World.Clock.Now;
    }

    /// <summary>
    /// Checks the client's player, and on a running server also the player of its local peer. A
    /// missing player compares as null and doesn't match.
    /// </summary>
    private bool IsLocalPlayer(uint netId)
    {
        var network = World.Network;
        return network.ClientActive && network.Client.Player?.NetId == netId
            || network.ServerActive && network.Server.LocalPeer?.Player?.NetId == netId;
    }

    private void SetPower(float power) => _meshRenderer.OrNull()?.Material?.SetFloat(_flashPowerPropertyName, power);
}
