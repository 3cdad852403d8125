/*
 * Keeps a name and a picture in step with the player service. Both are drawn once at start and
 * again on its events. The picture falls back from the selected avatar to the selected hero's
 * icon, then to null when there is neither.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>The player's avatar. Until one is chosen, it shows the hero.</summary>
public sealed class UIPlayerAvatar : SceneComponent
{
    [Authored] private Image _avatarIcon = null!;
    [Authored] private Text _nameText = null!;

    private PlayerService _playerService = null!;
    private HeroService _heroService = null!;

    [Inject]
    public void Constructor(PlayerService playerService, HeroService heroService) => (_playerService, _heroService) = (playerService, heroService);

    public void SetAvatar(Sprite? sprite) => _avatarIcon.Sprite = sprite;

    /// <summary>Shows the avatar that other players see.</summary>
    public void ShowAvatar() => SetAvatar(_playerService.GetSelectedAvatar()?.Icon ?? _heroService.GetSelected()?.Config.GetMediumIcon());

    protected override void WhenStarted()
    {
        ShowNickname();
        ShowAvatar();
        _playerService.NicknameChanged += ShowNickname;
        _playerService.SelectedAvatarChanged += ShowAvatar;
        // Hero changes matter only while the hero stands in for an avatar. Once an avatar is
        // chosen, a later hero event still ends in ShowAvatar, which prefers the avatar.
        if (_playerService.GetSelectedAvatar() is null)
            _heroService.Selected += ShowHero;
    }

    protected override void WhenDestroyed()
    {
        _playerService.NicknameChanged -= ShowNickname;
        _playerService.SelectedAvatarChanged -= ShowAvatar;
        // Removing a handler that was never added does nothing, so the condition from WhenStarted
        // needn't be repeated.
        _heroService.Selected -= ShowHero;
    }

    private void ShowNickname() => _nameText.Content = _playerService.GetNickname().Nickname;

    private void ShowHero(string id) => ShowAvatar();
}
