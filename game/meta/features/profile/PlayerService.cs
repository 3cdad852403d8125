/*
 * Loads the nickname and the avatar into shared models and applies the player's changes to them.
 * InitializeAsync must finish first, because validation and the avatar methods read what it sets.
 * A nickname change passes through validation, payment and the account service, and then sets the
 * flag that makes later changes cost the price. An avatar change only sets the selection model,
 * which its sync service saves. Viewed avatars are kept locally and read at first use.
 */
namespace Vortane.Meta.Features.Player;

/// <summary>The player's name and picture, as others see them.</summary>
public sealed class PlayerService(
    PlayerDataProvider dataProvider,
    PlayerNicknameModel nicknameModel,
    PlayerAvatarSelectionModel avatarSelectionModel,
    CurrencyService currencyService,
    CurrencyPlacements currencyPlacements,
    InventoryFacade inventoryFacade,
    ILocalDataProvider localData,
    ILogger<PlayerService> logger)
{
    private const string ViewedAvatarsKey = "ViewedPlayerAvatars";

    private static readonly Term InvisibleLetters = new("Profile/Nickname/Letters");

    /// <summary>
    /// Null until first use; read it through GetViewedAvatars, which loads or builds it.
    /// </summary>
    private HashSet<string>? _viewedAvatars;

    public event Action? NicknameChanged;
    public event Action? SelectedAvatarChanged;

    public PlayerConfig Config { get; private set; } = null!;

    public IReadOnlyDictionary<string, PlayerAvatarConfig> AvatarConfigs { get; private set; } = new Dictionary<string, PlayerAvatarConfig>();

    public async Task InitializeAsync(PlayerConfig config)
    {
        Config = config;
        // A duplicate id throws here, before anything is requested online.
        AvatarConfigs = config.Avatars.ToDictionary(avatar => avatar.Id);
        nicknameModel.Nickname = ParseNickname(await dataProvider.GetNicknameAsync());
        nicknameModel.WasChanged = await dataProvider.IsNicknameWasChangedAsync();
        nicknameModel.EditPrice = config.NicknameConfig.EditPrice;
        avatarSelectionModel.Init(await dataProvider.GetSelectedAvatarAsync());
    }

    /// <summary>
    /// Returns the live model, so a caller that keeps it sees later changes.
    /// </summary>
    public IPlayerNicknameModel GetNickname() => nicknameModel;

    /// <summary>Impossible requests are ignored and logged.</summary>
    public async Task<IPlayerNicknameModel> SetNicknameAsync(string nickname)
    {
        // The model's name has no suffix, so entering the shown name again costs nothing and sends
        // no request.
        if (nickname == nicknameModel.Nickname)
            return nicknameModel;
        if (!IsNicknameValid(nickname, out var errorMessage))
        {
            logger.LogInfo($"Nickname '{nickname}' is not valid. Reason: {errorMessage}");
            return nicknameModel;
        }

        // Null means that this change is free. The price is fixed here, before WasChanged is set
        // below, so a refund matches what was deducted.
        var price = nicknameModel.WasChanged ? nicknameModel.EditPrice : null;
        if (price is not null)
        {
            var together = World.Current.Slot<JointWriting>();
            // Awaited before the balance is checked, so that no await separates the check from the
            // deduction and the balance can't change between them.
            await together.AwaitPassesAsync();
            if (!currencyService.HasEnough(price))
            {
                logger.LogInfo($"Not enough currency '{price.CurrencyId}' to change nickname");
                return nicknameModel;
            }

            // The placement belongs to the currency change that follows, so nothing may be awaited
            // in between.
            currencyPlacements.RegisterPlacement(CurrencyPlacements.PROFILE);
            currencyService.Deduct(price);
            // In the same frame as the name: a killed program must not keep only one of them.
            together.WriteOthers(null);
        }

        try
        {
            // The model takes the service's answer, not the request: "Ann#1234" becomes "Ann". If
            // the call throws, the old name stays.
            nicknameModel.Nickname = ParseNickname(await dataProvider.SetNicknameAsync(nickname));
        }
        catch (Exception failure)
        {
            logger.LogError($"The sign-in service rejected the nickname '{nickname}'");
            logger.LogException(failure, LogLevel.Error);
            if (price is not null)
            {
                // The refund is a currency change of its own and needs its own placement. After a
                // failed free change there is nothing to give back.
                currencyPlacements.RegisterPlacement(CurrencyPlacements.PROFILE);
                currencyService.Add(price.CurrencyId, price.Count);
            }

            return nicknameModel;
        }

        // No await separates this from the new name, so a translation that is still waiting finds
        // the flag set and leaves the chosen name alone. The model is set before the save, so the
        // next change costs the price in this session even if saving fails.
        if (!nicknameModel.WasChanged)
        {
            nicknameModel.WasChanged = true;
            try
            {
                await dataProvider.SetNicknameWasChangedAsync(true);
            }
            catch (Exception failure)
            {
                // The name is changed already. At worst the player's next change is free once more.
                logger.LogException(failure, LogLevel.Error);
            }
        }

        // Reached even if saving the flag failed, but not after an ignored or rejected request.
        NicknameChanged.Raise();
        return nicknameModel;
    }

    /// <summary>Until players choose a name, they have a default one in the language of the game.</summary>
    public async Task TranslateNicknameAsync()
    {
        if (nicknameModel.WasChanged)
            return;
        var nickname = ParseNickname(await dataProvider.GetNicknameAsync());
        // The player may have chosen one meanwhile.
        if (nicknameModel.WasChanged)
            return;
        // WasChanged stays false, so the next change of language can replace this name again.
        nicknameModel.Nickname = nickname;
        NicknameChanged.Raise();
    }

    /// <param name="errorMessage">A term for the player.</param>
    public bool IsNicknameValid(string nickname, out Term errorMessage)
    {
        // Stays default when the nickname is valid. The built-in check comes first, then the
        // validators in their authored order, and the first failure supplies the message.
        errorMessage = default;
        // Other players see the name on their screens.
        if (string.IsNullOrWhiteSpace(nickname) || nickname.Any(char.IsControl) || nickname.IndexOfAny(['\u2028', '\u2029']) >= 0)
            errorMessage = InvisibleLetters;
        else if (Config.NicknameConfig.Validators.FirstOrDefault(validator => !validator.Validate(nickname)) is { } failed)
            errorMessage = failed.ErrorMessage;
        else
            return true;
        return false;
    }

    /// <summary>None until the player has chosen one.</summary>
    public PlayerAvatarConfig? GetSelectedAvatar() => AvatarConfigs.GetValueOrDefault(avatarSelectionModel.AvatarId);

    public void SelectAvatar(string avatarId)
    {
        // Thrown before the model is touched, so an unknown id changes nothing and raises no
        // event.
        if (!AvatarConfigs.ContainsKey(avatarId))
            throw new ArgumentException($"Avatar with id '{avatarId}' not found");
        avatarSelectionModel.AvatarId = avatarId;
        SelectedAvatarChanged.Raise();
    }

    /// <summary>
    /// Compares heroes by the id of their config. An avatar without a hero counts as locked.
    /// </summary>
    public bool IsAvatarLocked(PlayerAvatarConfig avatarConfig) =>
        avatarConfig.Hero is null || !inventoryFacade.GetAllAvailableHeroes().Any(hero => hero.Config.Id == avatarConfig.Hero.Id);

    public bool IsAvatarViewed(PlayerAvatarConfig avatarConfig) => GetViewedAvatars().Contains(avatarConfig.Id);

    public void SetAvatarViewed(PlayerAvatarConfig avatarConfig)
    {
        // The getter must run before storing, because it fills the set that StoreViewedAvatars
        // writes. Adding an id twice has no effect.
        GetViewedAvatars().Add(avatarConfig.Id);
        StoreViewedAvatars();
    }

    /// <summary>The service adds a "#" and a suffix, which distinguishes players with the same name.</summary>
    private static string ParseNickname(string text) => text.LastIndexOf('#') is >= 0 and var end ? text[..end] : text;

    private HashSet<string> GetViewedAvatars()
    {
        if (_viewedAvatars is not null)
            return _viewedAvatars;
        // Without a record this is null and the set is built below. A record with an empty list
        // gives an empty set, which is kept.
        _viewedAvatars = localData.Get<ViewedAvatarsData>(ViewedAvatarsKey)?.ViewedAvatars.ToHashSet();
        if (_viewedAvatars is null)
        {
            // Avatars that were available from the beginning don't count as new.
            _viewedAvatars = [.. Config.Avatars.Where(avatar => !IsAvatarLocked(avatar)).Select(avatar => avatar.Id)];
            // Stored at once, so that avatars unlocked before the next start still count as new
            // then.
            StoreViewedAvatars();
        }

        return _viewedAvatars;
    }

    /// <summary>
    /// Writes the whole set anew. Both callers have filled the field before they get here.
    /// </summary>
    private void StoreViewedAvatars() => localData.Set(ViewedAvatarsKey, new ViewedAvatarsData { ViewedAvatars = [.. _viewedAvatars!] });

    private sealed class ViewedAvatarsData
    {
        public string[] ViewedAvatars = [];
    }
}
