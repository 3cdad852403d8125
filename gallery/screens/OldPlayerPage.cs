/*
 * Sets balances and nickname through the game's services and opens the main menu only afterwards,
 * so that the menu starts with these values.
 */
using Engine;
using Vortane.Core.UI;
using Vortane.Core.UI.Screens.Main;
using Vortane.Meta.Features.Inventory.Currency;
using Vortane.Meta.Features.Player;

namespace Gallery;

/// <summary>The main menu of a player with a long name, large balances and little energy.</summary>
public sealed class OldPlayerPage : GamePage
{
    public override string Title => "OldPlayer";

    protected override void Show(UiRect page) => Open(page.World.Container).Forget();

    private static async Task Open(Container services)
    {
        var currencies = services.Resolve<CurrencyService>();
        // Adds just the difference to the target: a balance of 120 gets 8,888,768, and a second
        // visit adds 0.
        currencies.Add("SOFT_CURRENCY", 8_888_888 - currencies.Get("SOFT_CURRENCY").Count);
        currencies.Add("HARD_CURRENCY", 8_888_888 - currencies.Get("HARD_CURRENCY").Count);
        // Leaves exactly 3: of 20 units, 17 are deducted.
        currencies.Deduct("ENERGY", currencies.Get("ENERGY").Count - 3);
        await services.Resolve<PlayerService>().SetNicknameAsync("Wilhelmina von der Hafenkante");
        await services.Resolve<IUIService>().ShowAsync<UIMainScreen>();
    }
}
