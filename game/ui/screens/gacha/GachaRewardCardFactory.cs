namespace Vortane.Core.UI.Screens.Gacha;

/// <summary>Shows a prize as it would be granted now: packs grow with the missions reached.</summary>
public sealed class GachaRewardCardFactory(RewardCardDataFactory cardFactory, RewardConverterService converterService)
{
    public RewardCardData Create(RewardConfig reward)
    {
        var data = reward.Kind == EntityKind.Currency ? cardFactory.Create(converterService.Convert(reward, reward.Count)) : cardFactory.Create(reward, reward.Count);
        data.Interactable = false;
        return data;
    }
}
