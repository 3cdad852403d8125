namespace Vortane.Core.UI.Input;

/// <summary>Shows a voice button only while the channel has another member: without one, there is nobody to hear or to mute.</summary>
public sealed class VoiceButtonVisibility : SceneComponent
{
    private readonly Subscriptions _subscriptions = new();

    [Inject]
    public void Constructor(IVoiceChannel channel)
    {
        _subscriptions.Add<Action<IVoiceChannel, IVoiceChannelMember>>(OnMembersChanged, on => channel.MemberConnected += on, off => channel.MemberConnected -= off);
        _subscriptions.Add<Action<IVoiceChannel, IVoiceChannelMember>>(OnMembersChanged, on => channel.MemberDisconnected += on, off => channel.MemberDisconnected -= off);
        Refresh(channel);
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void OnMembersChanged(IVoiceChannel channel, IVoiceChannelMember member) => Refresh(channel);

    private void Refresh(IVoiceChannel channel) => SceneObject.Active = channel.Members.Any(member => !member.IsSelf);
}
