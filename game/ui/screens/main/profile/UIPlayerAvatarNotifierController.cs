/*
 * Decides whether a badge has news, either for all configured avatars or for the one in
 * SpecificConfig. Both modes end in the same test of a single avatar.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>A badge on the way to an avatar that the player hasn't looked at yet, and on the avatar itself.</summary>
public sealed class UIPlayerAvatarNotifierController : UIConditionalNotifierController
{
    private PlayerService _playerService = null!;

    [field: Authored("marks")] public NotifierType Type { get; set; }

    /// <summary>
    /// Needed only for NotifierType.Specific; while it is null, that mode reports no news.
    /// </summary>
    public PlayerAvatarConfig? SpecificConfig { get; set; }

    protected override bool HasNews => Type switch
    {
        NotifierType.All => CheckAll(),
        NotifierType.Specific => CheckSpecific(),
        _ => throw new ArgumentOutOfRangeException(nameof(Type)),
    };

    [Inject]
    public void Constructor(TickableJobService tickService, PlayerService playerService)
    {
        Constructor(tickService);
        _playerService = playerService;
    }

    public bool CheckAll() => _playerService.Config.Avatars.Any(CheckSpecific);

    public bool CheckSpecific() => CheckSpecific(SpecificConfig);

    /// <summary>
    /// A locked avatar isn't news even if unseen, so the badge comes up once it is unlocked and
    /// goes when it is viewed.
    /// </summary>
    public bool CheckSpecific(PlayerAvatarConfig? config) => config is not null && !_playerService.IsAvatarViewed(config) && !_playerService.IsAvatarLocked(config);
}
