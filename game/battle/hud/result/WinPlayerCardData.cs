namespace Vortane.Core.UI.Battle;

/// <summary>A player of the finished battle.</summary>
public sealed class WinPlayerCardData : IInventoryItemCardData, IHeroItemCardData
{
    public string UserName { get; set; } = "";

    public bool IsLocalPlayer { get; set; }

    /// <summary>Of the hero, from 0.</summary>
    public int Level { get; set; }

    /// <summary>If it is null, the hero's own picture is shown.</summary>
    public PlayerAvatarConfig? Avatar { get; set; }

    public HeroItemConfig Config { get; set; } = null!;

    public Sprite? Icon => Avatar?.Icon ?? Config.GetMediumIcon();

    public HeroClass Class => Config.Class;

    public EntityRarity Rarity => Config.Rarity;

    public static WinPlayerCardData From(HeroItemConfig config) => new() { Config = config };
}
