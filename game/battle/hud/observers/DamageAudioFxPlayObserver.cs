/*
 * Turns hits and blocks that the local player causes into a sound at the target. Both handlers
 * first look up the caster, since the damage service reports events of other casters too. Ability
 * hits must also pass the pace, while other hits and blocks go straight on to the shared play
 * method. That method takes a random clip from the target's own view, so the target decides how
 * being hit sounds.
 */
namespace Vortane.Core.Network.Client.Observing;

/// <summary>Plays a sound when the local player's shots and blows hit.</summary>
public sealed class DamageAudioFxPlayObserver(
    PlayerCollectionDecorator players, IReadOnlyObjectCollection<uint, IAimTarget> aimTargets, AudioService audioService, World world)
    : ObjectObserver<IDamageService>
{
    private readonly HitPace _pace = new(world.Clock);

    protected override void Subscribe(IDamageService damageService)
    {
        Subscriptions.Add<Action<DamageEventData>>(OnDamaged, on => damageService.Damaged += on, off => damageService.Damaged -= off);
        Subscriptions.Add<Action<BlockEventData>>(OnBlocked, on => damageService.Blocked += on, off => damageService.Blocked -= off);
    }

    private void OnDamaged(DamageEventData data)
    {
        // The pace is asked last because it notes the time when it lets an ability hit through.
        // Asked first, another player's hit could use up the target's turn and silence the local
        // player's.
        if (IsLocalPlayer(data.CasterNetId) && _pace.LetsThrough(data))
            Play(data.ReceiverNetId);
    }

    private void OnBlocked(BlockEventData data)
    {
        if (IsLocalPlayer(data.CasterNetId))
            Play(data.ReceiverNetId);
    }

    private bool IsLocalPlayer(uint casterNetId) => players.TryGet(casterNetId, out var caster) && caster.IsLocalPlayer;

    private void Play(uint receiverNetId)
    {
        // A target without clips ends here, so the random index below is drawn from at least one
        // clip.
        if (!aimTargets.TryGet(receiverNetId, out var target) || !target.Exists() || target.View?.AudioHitFx is not { Clips: { Count: > 0 } clips } hitFx)
            return;
        audioService.SmallWorldFx.Play(clips[world.Sparks.Range(0, clips.Count)], hitFx.Position);
    }
}
