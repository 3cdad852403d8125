/*
 * Keeps the mute choice for one player in _isMuted and copies it to that player's channel member
 * whenever there is one. Init has to run first and takes the starting choice from the member.
 * After that the button flips the choice, and the channel's events swap the member; these paths
 * all end in ApplyState, which sets the member and the button together.
 */
namespace Vortane.Core.UI;

/// <summary>Lets the player mute another player. The choice is kept when that player comes back into the channel.</summary>
public sealed class UIPlayerVoiceSettings : SceneComponent
{
    private readonly Subscriptions _subscriptions = new();

    [Authored] private Text _playerNameText = null!;
    [Authored, Fill(From.Own | From.Children)] private Button _button = null!;
    [Authored, Fill(From.Own | From.Children)] private VoiceChatButton _voiceChatButton = null!;

    private string _playerId = "";
    private IVoiceChannelMember? _channelMember;
    private bool _isMuted;

    public void Init(string playerId, string playerName, IVoiceChannel voiceChannel)
    {
        // Init may run again for another player. With the old subscriptions still there, one click
        // would flip the choice twice.
        _subscriptions.Dispose();
        _playerId = playerId;
        _playerNameText.Content = playerName;
        // The player may not be in the channel yet; then the member is null and the choice starts
        // as not muted.
        voiceChannel.TryGetMember(playerId, out _channelMember);
        _isMuted = _channelMember is { Mute: true };
        ApplyState();
        _subscriptions.Add(_button.Clicked, OnButtonClick);
        _subscriptions.Add<Action<IVoiceChannel, IVoiceChannelMember>>(OnMemberConnected, on => voiceChannel.MemberConnected += on, off => voiceChannel.MemberConnected -= off);
        _subscriptions.Add<Action<IVoiceChannel, IVoiceChannelMember>>(OnMemberDisconnected, on => voiceChannel.MemberDisconnected += on, off => voiceChannel.MemberDisconnected -= off);
    }

    /// <summary>
    /// The list destroys its rows on each rebuild while the channel lives on, whose events would
    /// still reach them.
    /// </summary>
    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void OnButtonClick()
    {
        _isMuted = !_isMuted;
        ApplyState();
    }

    private void OnMemberConnected(IVoiceChannel channel, IVoiceChannelMember member) => SetMember(member, member);

    private void OnMemberDisconnected(IVoiceChannel channel, IVoiceChannelMember member) => SetMember(member, null);

    private void SetMember(IVoiceChannelMember whose, IVoiceChannelMember? member)
    {
        // The channel raises its events for other members too.
        if (whose.Id != _playerId)
            return;
        _channelMember = member;
        ApplyState();
    }

    private void ApplyState()
    {
        if (_channelMember is not null)
            _channelMember.Mute = _isMuted;
        _voiceChatButton.SetActive(!_isMuted);
    }
}
