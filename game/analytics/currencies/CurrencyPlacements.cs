namespace Vortane.Core.Systems.Client.Analytics;

/// <summary>
/// Names the source or the purpose of a change of a currency. Register a placement right before the change, with no
/// await in between: it is used for the next change, whichever that is.
/// </summary>
public sealed class CurrencyPlacements(CurrencyPlacementsConfig config, EquipmentService equipmentService)
{
    public const string MISSION = "mission";
    public const string MISSION_DOUBLE_RV = "mission_double_rv";
    public const string SHOP_RV = "shop_rv";
    public const string GACHA_CLASSIC = "gacha_classic";
    public const string GACHA_SPECIAL = "gacha_special";
    public const string SHOP_PURCHASE = "shop_purchase";
    public const string STARTER_PACK = "starter_pack";
    public const string WAVE_REWARDS = "wave_rewards";
    public const string NEWBIE_REWARDS = "newbie_rewards";
    public const string REVIVE = "revive";
    public const string PROFILE = "profile";
    public const string ENERGY_PURCHASE = "energy_purchase";

    private string? _placement;

    /// <summary>Replaces a placement that was not used.</summary>
    public void RegisterPlacement(string? placement) => _placement = placement;

    /// <summary>
    /// Returns the placement for the change that it was registered for; none when the change is not to be reported.
    /// </summary>
    public string? ConsumePlacement()
    {
        var placement = _placement;
        _placement = null;
        return placement;
    }

    /// <summary>None for a gacha that isn't reported.</summary>
    public string? GetPlacement(GachaConfig gachaConfig) =>
        gachaConfig == config.gachaClassicConfig ? GACHA_CLASSIC
        : gachaConfig == config.gachaSpecialConfig ? GACHA_SPECIAL
        : null;

    public string GetPlacement(HeroItemModel hero) => hero.Config.Id;

    /// <summary>The slot must not be empty.</summary>
    public string GetPlacement(EquipmentSlotModel slot) => equipmentService.Get(slot.EquipmentId).Config.Id;
}
