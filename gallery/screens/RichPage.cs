using Engine;
using Vortane.Core.UI.Screens.Main;
using Vortane.Infrastructure;
using Vortane.Meta.Features.Campaign;
using Vortane.Meta.Features.Inventory.Currency;
using Vortane.Meta.Features.Inventory.Common.Model;
using Vortane.Meta.Features.Inventory.Equipment;
using Vortane.Meta.Features.Inventory.Hero;

namespace Gallery;

/// <summary>A screen after a month of playing: hundreds of items, balances of seven digits.</summary>
public sealed class RichPage(Type screen) : GamePage
{
    private const int ItemsCount = 350;

    private readonly ScreenPage _page = new(screen);

    public override string Title => $"{screen.Name} rich";

    protected override void Show(UiRect page)
    {
        Enrich(page.World.Container);
        _page.Open(page.World);
    }

    public static void Enrich(Container services)
    {
        var equipment = services.Resolve<EquipmentService>();
        var kinds = equipment.Configs.Values.ToArray();
        for (var i = equipment.GetAll().Count(); i < ItemsCount; i++)
            equipment.Add(kinds[i * 7 % kinds.Length].Id, (EntityRarity)(1 + i * i % 5));
        var currencies = services.Resolve<CurrencyService>();
        foreach (var id in currencies.Configs.Keys.Where(id => currencies.Get(id).Count < 1000))
            currencies.Add(id, id is "SOFT_CURRENCY" or "HARD_CURRENCY" ? 7_654_321 : 48);
        // The player has won the Day Shift, so the shop has a gift for each of its missions.
        var campaign = services.Resolve<CampaignService>();
        while (campaign.GetProgress().CurrentMission.Index < 9)
            campaign.UpdateProgress(campaign.GetProgress().CurrentMission.TotalWaves);
        // The menu must not celebrate these victories again.
        var mission = campaign.GetProgress().CurrentMission;
        services.Resolve<ILocalDataProvider>().Set("UILastDisplayedMission", new UILastDisplayedMission { Index = mission.Index, WavesPassed = mission.WavesPassed });
        var heroes = services.Resolve<HeroService>();
        if (heroes.GetAll().Count() == 1)
            heroes.Add("boje", 3);
    }
}
