/*
 * Listens to the healing, damage and respawn services of one roster and turns their events into
 * effects, floating texts, vibration and the damage direction indicator. Damage and blocks are
 * shown at once, if the target exists and has a view. Two clocks thin out the damage effects: one
 * for each target's ability sparks, and one that all bots share for hits in the back. Heals are
 * summed by unit first, and a loop for each healed unit shows the sums at intervals.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Shows the player what the battle's services do to units: hits, shields, health, arrivals.</summary>
public sealed class ServiceRosterObserver(
    IFxRoster fxRoster, BattleVibrationMediator vibration, IUIBattleMediator uiBattleMediator, IReadOnlyObjectCollection<uint, UnitNetwork> units,
    IReadOnlyObjectCollection<uint, IAimTarget> aimTargets, World world) : ObjectObserver<IServiceRoster>
{
    /// <summary>In seconds. Otherwise every hit of a burst would cover the word of the one before.</summary>
    private const double BetweenWeakSpots = 0.5;

    /// <summary>In seconds, for each unit. Healing over time comes in a part for each frame, and one number shows many of them.</summary>
    private const double BetweenHeals = 0.5;

    /// <summary>A cloud hits in every frame, and all its sparks would hide the hero inside.</summary>
    private readonly HitPace _sparks = new(world.Clock);

    /// <summary>What has been healed since the last number, for units that have had one lately or get one now.</summary>
    private readonly Dictionary<uint, float> _healed = [];

    /// <summary>
    /// Battle time from which the next hit in the back may be announced. It is one value for all
    /// targets, so hits on two bots share the same pause. At zero it holds nothing back.
    /// </summary>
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
        // The caster may be unknown and is then null. The hit on the target is still shown; only
        // what needs the caster is left out.
        units.TryGet(data.CasterNetId, out var caster);
        if (aimTargets.TryGet(data.ReceiverNetId, out var target) && target.Exists() && target.View is { } view && (view as IFxHolder)?.FxContainer is { } container)
            ShowHit(data, caster, target, view, container);
        // Stands apart from the display of the hit, so the local player feels a weapon hit even if
        // the target has no view. Ability damage is left out here.
        if (caster is { IsLocalPlayer: true, CurrentWeapon: { } weapon } && data.Type != DamageType.Ability)
            vibration.HandleEvent(new OutcomingDamageEvent(weapon));
    }

    private void ShowHit(DamageEventData data, UnitNetwork? caster, IAimTarget target, IAimTargetView view, Transform container)
    {
        // The place is checked before the pace, so a target without one does not use up a turn.
        // With ability hits on one target at 10.0, 10.1 and 10.25 seconds, the first sets the next
        // turn to 10.2; the second is dropped and the third plays.
        if (view.DamageFxTarget is { } place && _sparks.LetsThrough(data))
            fxRoster.WorldFx.Damage.Play(place, data.Damage, target.State.BodyRadius);
        // The time is compared last and moved on only inside the block, so hits that are not in
        // the back do not delay the next announcement.
        if (IsBot(target) && data.Damage > 0 && target.GetDamageZone(data.ZoneMultiplier).IsBack && world.Clock.Now >= _nextWeakSpot)
        {
            _nextWeakSpot = world.Clock.Now + BetweenWeakSpots;
            fxRoster.UiVfx.Indicator.PlayInTheBackEffect(FloatingTexts.GetScreenPositionWithRandomOffset(container.Position), FloatingTexts.Container);
        }

        // From here on it is about hits that the local player takes. The indicator needs the
        // positions of both sides, so a hit from an unknown caster gives neither vibration nor
        // direction.
        if (caster is null || !IsLocalPlayer(target))
            return;
        vibration.HandleEvent(new IncomingDamageEvent(data.Type, data.Damage));
        uiBattleMediator.Hud.DamageDirectionIndicator.Indicate(caster.Transform, target.SceneObject!.Transform);
    }

    private void OnDamageBlocked(BlockEventData data)
    {
        if (!aimTargets.TryGet(data.ReceiverNetId, out var target) || !target.Exists() || target.View is not { } view)
            return;
        if (view.DamageReflectFxTarget is { } place)
            fxRoster.WorldFx.ShieldImpact.Play(place);
        // The shield effect above is for any target that has a place for it, but the floating text
        // is only for bots.
        if (!IsBot(target) || (view as IFxHolder)?.FxContainer is not { } container)
            return;
        // The text's handler takes damage data, which a block does not have. So a hit with zero
        // damage is made up; its zone multiplier is the block's own.
        var nothing = new DamageEventData(data.CasterNetId, data.ReceiverNetId, DamageType.Melee, 0, isCritical: false, data.ZoneMultiplier, distanceMultiplier: 1);
        fxRoster.UiVfx.Invul.Handle(nothing, FloatingTexts.GetScreenPosition(container.Position), target.GetDamageZone(data.ZoneMultiplier), FloatingTexts.Container);
    }

    private void OnHealed(HealEventData data)
    {
        if (data.Heal <= 0 || data.Type == HealingType.AutoRecovery)
            return;
        // An entry in the dictionary means that a loop already runs for this unit, and that loop
        // will pick up the new amount. Only a heal without an entry starts a loop; the sum then
        // begins at zero. The entry is written below, while the loop waits for the next frame.
        if (!_healed.TryGetValue(data.ReceiverId, out var healed))
            ShowHeals(data.ReceiverId).Forget();
        _healed[data.ReceiverId] = healed + data.Heal;
    }

    /// <summary>
    /// Runs for one unit until a whole interval brings no healing. Heals of 30 and 20 in one frame
    /// appear as 50 in the next. If 10 more come within the following half second, 10 is shown at
    /// its end. If none come, the loop takes out the zero and stops.
    /// </summary>
    private async Task ShowHeals(uint unitId)
    {
        // A blow heals once for each robot that it hits.
        await Wait.NextFrame();
        // Removing reads the sum and clears the entry in one step. When the loop ends the entry is
        // therefore gone, and the next heal can start a new loop.
        while (_healed.Remove(unitId, out var heal) && heal > 0)
        {
            ShowHeal(unitId, heal);
            // The zero keeps the entry alive during the pause. Without it, a heal in that time
            // would start a second loop for the same unit.
            _healed[unitId] = 0;
            await Wait.Seconds(BetweenHeals);
        }
    }

    private void ShowHeal(uint unitId, float heal)
    {
        // Sums below 1 show neither a number nor an effect, and so do units that have left or have
        // no view.
        if (heal < 1 || !units.TryGet(unitId, out var unit) || unit.View.OrNull() is not { } view)
            return;
        if (view.FxContainer is { } container)
            fxRoster.UiVfx.Heal.Play(heal, container);
        fxRoster.WorldFx.Heal.Play(view.Transform);
    }

    private void OnUnitRespawned(uint respawnableId)
    {
        if (world.Network.Client.Objects[respawnableId] is { } respawned)
            fxRoster.WorldFx.Respawn.Play(respawned.Transform);
    }
}
