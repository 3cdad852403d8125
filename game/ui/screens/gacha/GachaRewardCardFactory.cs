namespace Vortane.Core.UI.Screens.Gacha;

/// <summary>Creates the card of a prize with its present amount: packs grow with the reached missions.</summary>
public sealed class GachaRewardCardFactory(RewardCardDataFactory cardFactory, RewardConverterService converterService)
{
    public RewardCardData Create(RewardConfig reward)
    {
        var data = reward.Kind == EntityKind.Currency ? cardFactory.Create(converterService.Convert(reward, reward.Count)) : cardFactory.Create(reward, reward.Count);
        data.Interactable = false;
        return data;
    }
}
