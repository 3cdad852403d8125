namespace Vortane.Core.Features.Cards.Client.UI;

/// <summary>The face of a card.</summary>
public sealed class UIBattleCard : SceneComponent
{
    [Authored] private Image _icon = null!;
    [Authored] private Image _rarityFrame = null!;
    [Authored] private SceneObject _stackBackground = null!;
    [Authored] private Text _stackValue = null!;

    /// <summary>In the order of the rarities. If the list is too short, the first colour is used.</summary>
    [Authored] private Color[] _rarityColors = [];

    public void Init(UsedCardData data)
    {
        Init(data.Config);
        SetStackValue(data.StackLevel);
    }

    public void Init(CardConfig config)
    {
        _icon.Sprite = config.Sprite;
        _rarityFrame.Color = _rarityColors[(int)config.Rarity < _rarityColors.Length ? (int)config.Rarity : 0];
    }

    /// <summary>With 0, no number is shown.</summary>
    public void SetStackValue(int value)
    {
        _stackBackground.Active = _stackValue.SceneObject.Active = value > 0;
        _stackValue.Content = $"{value}";
    }
}
