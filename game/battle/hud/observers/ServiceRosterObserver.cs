namespace Vortane.Core.Network.Client.Observing;

/// <summary>Shows the player what the battle's services do to units: hits, shields, health, arrivals.</summary>
public sealed class ServiceRosterObserver(
    IFxRoster fxRoster, BattleVibrationMediator vibration, IUIBattleMediator uiBattleMediator, IReadOnlyObjectCollection<uint, UnitNetwork> units,
    IReadOnlyObjectCollection<uint, IAimTarget> aimTargets, World world) : ObjectObserver<IServiceRoster>
{
    /// <summary>In seconds. Otherwise every hit of a burst would cover the word of the one before.</summary>
    private const double BetweenWeakSpots = 0.5;

    /// <summary>
    /// In seconds, for each target of abilities. A cloud hits in every frame, and its sparks would hide the hero inside.
    /// </summary>
    private const double BetweenSparks = 0.2;

    private readonly Dictionary<uint, double> _nextSparks = [];
    private double _nextWeakSpot;

    private IFloatingTextsMediator FloatingTexts => uiBattleMediator.FloatingTextsMediator;

    protected override void Subscribe(IServiceRoster roster)
    {
        var (healing, damage, respawning) = (roster.HealingService, roster.DamageService, roster.RespawnUnitService);
        Subscriptions.Add<Action<HealEventData>>(OnHealed, on => healing.Healed += on, off => healing.Healed -= off);
        Subscriptions.Add<Action<DamageEventData>>(OnDamaged, on => damage.Damaged += on, off => damage.Damaged -= off);
        Subscriptions.Add<Action<BlockEventData>>(OnDamageBlocked, on => damage.Blocked += on, off => damage.Blocked -= off);
        Subscriptions.Add<Action<uint>>(OnUnitRespawned, on => respawning.Respawned += on, off => respawning.Respawned -= off);
    }

    private static bool IsBot(IAimTarget target) => !IsLocalPlayer(target) && target.UnitType == BattleUnitType.Bot;

    private static bool IsLocalPlayer(IAimTarget target) => target.Identity is { IsLocalPlayer: true };

    private void OnDamaged(DamageEventData data)
    {
        units.TryGet(data.CasterNetId, out var caster);
        if (aimTargets.TryGet(data.ReceiverNetId, out var target) && target.Exists() && target.View is { } view && (view as IFxHolder)?.FxContainer is { } container)
            ShowHit(data, caster, target, view, container);
        if (caster is { IsLocalPlayer: true, CurrentWeapon: { } weapon } && data.Type != DamageType.Ability)
            vibration.HandleEvent(new OutcomingDamageEvent(weapon));
    }

    private void ShowHit(DamageEventData data, UnitNetwork? caster, IAimTarget target, IAimTargetView view, Transform container)
    {
        if (view.DamageFxTarget is { } place && MaySpark(data))
            fxRoster.WorldFx.Damage.Play(place, data.Damage, target.State.BodyRadius);
        if (IsBot(target) && data.Damage > 0 && target.GetDamageZone(data.ZoneMultiplier).IsBack && world.Clock.Now >= _nextWeakSpot)
        {
            _nextWeakSpot = world.Clock.Now + BetweenWeakSpots;
            fxRoster.UiVfx.Indicator.PlayInTheBackEffect(FloatingTexts.GetScreenPositionWithRandomOffset(container.Position), FloatingTexts.Container);
        }

        if (caster is null || !IsLocalPlayer(target))
            return;
        vibration.HandleEvent(new IncomingDamageEvent(data.Type, data.Damage));
        uiBattleMediator.Hud.DamageDirectionIndicator.Indicate(caster.Transform, target.SceneObject!.Transform);
    }

    private bool MaySpark(DamageEventData data)
    {
        if (data.Type != DamageType.Ability)
            return true;
        if (world.Clock.Now < _nextSparks.GetValueOrDefault(data.ReceiverNetId))
            return false;
        _nextSparks[data.ReceiverNetId] = world.Clock.Now + BetweenSparks;
        return true;
    }

    private void OnDamageBlocked(BlockEventData data)
    {
        if (!aimTargets.TryGet(data.ReceiverNetId, out var target) || !target.Exists() || target.View is not { } view)
            return;
        if (view.DamageReflectFxTarget is { } place)
            fxRoster.WorldFx.ShieldImpact.Play(place);
        if (!IsBot(target) || (view as IFxHolder)?.FxContainer is not { } container)
            return;
        var nothing = new DamageEventData(data.CasterNetId, data.ReceiverNetId, DamageType.Melee, 0, isCritical: false, data.ZoneMultiplier, distanceMultiplier: 1);
        fxRoster.UiVfx.Invul.Handle(nothing, FloatingTexts.GetScreenPosition(container.Position), target.GetDamageZone(data.ZoneMultiplier), FloatingTexts.Container);
    }

    private void OnHealed(HealEventData data)
    {
        if (data.Heal <= 0 || data.Type == HealingType.AutoRecovery || !units.TryGet(data.ReceiverId, out var unit) || unit.View.OrNull() is not { } view)
            return;
        if (view.FxContainer is { } container)
            fxRoster.UiVfx.Heal.Play(data.Heal, container);
        fxRoster.WorldFx.Heal.Play(view.Transform);
    }

    private void OnUnitRespawned(uint respawnableId)
    {
        if (world.Network.Client.Objects[respawnableId] is { } respawned)
            fxRoster.WorldFx.Respawn.Play(respawned.Transform);
    }
}
