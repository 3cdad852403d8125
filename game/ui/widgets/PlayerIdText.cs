namespace Vortane.Core.UI.Screens;

/// <summary>Shows the identifier of the signed-in player, for support requests.</summary>
public sealed class PlayerIdText : SceneComponent
{
    private const string Nobody = "none";

    [Authored, Fill(From.Own)] public Text Text = null!;

    private IPlayerIdStorage _playerIdStorage = null!;

    [Inject]
    public void ComponentConstruct(IPlayerIdStorage playerIdStorage) => _playerIdStorage = playerIdStorage;

    public void UpdateIdText() => Text.Content = $"ID: {(string.IsNullOrEmpty(_playerIdStorage.PlayerId) ? Nobody : _playerIdStorage.PlayerId)}";

    protected override void WhenStarted() => UpdateIdText();
}
