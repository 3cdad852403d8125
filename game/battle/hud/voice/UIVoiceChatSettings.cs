/*
 * Rebuilds the rows each time the component is enabled, from the players who are in the collection
 * at that moment; somebody who comes later appears at the next enabling. The dependencies have to
 * be injected before that. _settingsList holds rows and delimiters alike, so that the next rebuild
 * destroys both.
 */
namespace Vortane.Core.UI;

/// <summary>The other players of the battle, each with a button to mute them.</summary>
public sealed class UIVoiceChatSettings : SceneComponent
{
    private readonly List<SceneObject> _settingsList = [];

    [Authored] private UIPlayerVoiceSettings _playerSettingsTemplate = null!;
    [Authored] private SceneObject _delimiterTemplate = null!;
    [Authored] private SceneObject _nobodyMessage = null!;

    private IVoiceChannel _voiceChannel = null!;
    private PlayerCollectionDecorator _playerCollection = null!;
    private ITemplateFactory _templateFactory = null!;

    [Inject]
    public void Constructor(IVoiceChannel voiceChannel, PlayerCollectionDecorator playerCollectionDecorator, ITemplateFactory templateFactory) =>
        (_voiceChannel, _playerCollection, _templateFactory) = (voiceChannel, playerCollectionDecorator, templateFactory);

    protected override void WhenEnabled() => ShowPlayersList();

    private void ShowPlayersList()
    {
        foreach (var row in _settingsList)
            row.Destroy();
        _settingsList.Clear();
        foreach (var player in _playerCollection)
        {
            if (player.IsLocalPlayer || player.UnitNetworkState.IsAllyBot)
                continue;
            // A delimiter goes before each row but the first: three players give five objects, of
            // which two are delimiters.
            if (_settingsList.Count > 0)
                _settingsList.Add(World.Copy(_delimiterTemplate, Transform));
            var row = _templateFactory.Instantiate(_playerSettingsTemplate, Transform);
            row.Init(player.UnitNetworkState.PlayerId, player.UnitNetworkState.PlayerName, _voiceChannel);
            _settingsList.Add(row.SceneObject);
        }

        // Skipped players add nothing to the list, so the message also appears when only the local
        // player and ally bots are there.
        _nobodyMessage.Active = _settingsList.Count == 0;
    }
}
