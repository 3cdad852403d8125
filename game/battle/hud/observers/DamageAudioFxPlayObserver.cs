namespace Vortane.Core.Network.Client.Observing;

/// <summary>Plays a sound when the local player's shots and blows hit.</summary>
public sealed class DamageAudioFxPlayObserver(
    PlayerCollectionDecorator players, IReadOnlyObjectCollection<uint, IAimTarget> aimTargets, AudioService audioService, World world)
    : ObjectObserver<IDamageService>
{
    protected override void Subscribe(IDamageService damageService)
    {
        Subscriptions.Add<Action<DamageEventData>>(data => OnHit(data.CasterNetId, data.ReceiverNetId), on => damageService.Damaged += on, off => damageService.Damaged -= off);
        Subscriptions.Add<Action<BlockEventData>>(data => OnHit(data.CasterNetId, data.ReceiverNetId), on => damageService.Blocked += on, off => damageService.Blocked -= off);
    }

    private void OnHit(uint casterNetId, uint receiverNetId)
    {
        if (!players.TryGet(casterNetId, out var caster) || !caster.IsLocalPlayer)
            return;
        if (!aimTargets.TryGet(receiverNetId, out var target) || !target.Exists() || target.View?.AudioHitFx is not { Clips: { Count: > 0 } clips } hitFx)
            return;
        audioService.SmallWorldFx.Play(clips[world.Sparks.Range(0, clips.Count)], hitFx.Position);
    }
}
