/*
 * Follows one player in the voice channel and lights an image while that player is unmuted and
 * speaking. Initialize listens for members coming and going, then looks for one already present;
 * Take switches to a member or to none, and UpdateIndication derives the image from the member's
 * present state. Deinitialize ends both sets of subscriptions.
 */
namespace Vortane.Core.UI.Hud.Score;

/// <summary>Shows that a player is talking and can be heard here.</summary>
public sealed class UITeammateSpeechIndicator : SceneComponent
{
    /// <summary>
    /// Kept apart because they live for different times: the channel's last as long as the player
    /// is shown, the member's only until the next Take.
    /// </summary>
    private readonly Subscriptions _channelSubscriptions = new(), _memberSubscriptions = new();

    [Authored, Fill(From.Children, inactive: true)] private Image _indicator = null!;

    private IVoiceChannel _voiceChannel = null!;
    private string _playerId = "";
    private IVoiceChannelMember? _channelMember;

    [Inject]
    public void ComponentConstructor(IVoiceChannel voiceChannel) => _voiceChannel = voiceChannel;

    public void Initialize(string playerId, string playerName)
    {
        Deinitialize();
        _playerId = playerId;
        var channel = _voiceChannel;
        _channelSubscriptions.Add<Action<IVoiceChannel, IVoiceChannelMember>>(OnMemberConnected, on => channel.MemberConnected += on, off => channel.MemberConnected -= off);
        _channelSubscriptions.Add<Action<IVoiceChannel, IVoiceChannelMember>>(OnMemberDisconnected, on => channel.MemberDisconnected += on, off => channel.MemberDisconnected -= off);
        // A player who joined earlier raises no MemberConnected event now, so the member has to be
        // looked up.
        if (channel.TryGetMember(playerId, out var member))
            Take(member);
    }

    public void Deinitialize()
    {
        _playerId = "";
        _channelSubscriptions.Dispose();
        Take(null);
    }

    public void SetIndicationEnabled(bool isEnabled) => _indicator.SwitchedOn = isEnabled;

    public void SetActive(bool isActive) => SceneObject.Active = isActive;

    protected override void WhenDestroyed()
    {
        _channelSubscriptions.Dispose();
        _memberSubscriptions.Dispose();
    }

    private void OnMemberConnected(IVoiceChannel channel, IVoiceChannelMember member)
    {
        if (member.Id == _playerId)
            Take(member);
    }

    private void OnMemberDisconnected(IVoiceChannel channel, IVoiceChannelMember member)
    {
        if (member.Id == _playerId)
            Take(null);
    }

    private void Take(IVoiceChannelMember? member)
    {
        // The last member's handlers go first; otherwise they would pile up when a player
        // reconnects.
        _memberSubscriptions.Dispose();
        _channelMember = member;
        if (member is not null)
        {
            _memberSubscriptions.Add<Action<IVoiceChannelMember, bool>>(OnMemberChanged, on => member.MuteValueChanged += on, off => member.MuteValueChanged -= off);
            _memberSubscriptions.Add<Action<IVoiceChannelMember, bool>>(OnMemberChanged, on => member.SpeechDetectedValueChanged += on, off => member.SpeechDetectedValueChanged -= off);
        }

        UpdateIndication();
    }

    private void OnMemberChanged(IVoiceChannelMember member, bool value) => UpdateIndication();

    /// <summary>
    /// The pattern fails for null, so the image goes dark when the player leaves. A muted member
    /// stays dark even if speech is detected.
    /// </summary>
    private void UpdateIndication() => SetIndicationEnabled(_channelMember is { Mute: false, SpeechDetected: true });
}
