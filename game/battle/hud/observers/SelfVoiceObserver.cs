namespace Vortane.Core.Network.Client.Observing;

/// <summary>Shows whether the other players can hear the local one.</summary>
public sealed class SelfVoiceObserver(IUIBattleMediator uiBattleMediator) : ObjectObserver<IVoiceChannel>
{
    protected override void Subscribe(IVoiceChannel channel)
    {
        // Without a local member there is nothing to listen to, and the button is left as it is.
        if (channel.LocalMember is not { } self)
            return;
        Subscriptions.Add<Action<IVoiceChannelMember, bool>>(OnMuteSelfChanged, on => self.MuteValueChanged += on, off => self.MuteValueChanged -= off);
        // The event only tells of changes, so the present value is shown by hand.
        OnMuteSelfChanged(self, self.Mute);
    }

    private void OnMuteSelfChanged(IVoiceChannelMember self, bool isMuted) => uiBattleMediator.InputMediator.MuteSelfButton.SetActive(!isMuted);
}
