/*
 * Copies three parts of the battle HUD onto the page and puts them into fixed states by calling
 * their own methods. The copies are made through a child container that adds the input bindings,
 * so these must be in place before the first copy.
 */
using Engine;
using Vortane.Core.Battle;
using Vortane.Core.Battle.Shared.Unit;
using Vortane.Core.Systems.Input;
using Vortane.Core.UI;
using Vortane.Core.UI.Hud.KillStreak;

namespace Gallery;

/// <summary>What a player has under his fingers in a battle: one ability is ready, one cools down, the ultimate is charged.</summary>
public sealed class ControlsPage : GamePage
{
    /// <summary>
    /// The last parts of the config paths below "configs/effects/", in the order in which the
    /// effect items take them.
    /// </summary>
    private static readonly string[] Effects = ["burning", "sticky", "soup", "buddies-two", "coffee", "under-seal"];

    public override string Title => "Controls";

    protected override void Show(UiRect page)
    {
        var content = page.World.Content;
        // A child container keeps the two input bindings out of the game's own container, which
        // other pages go on using.
        var services = page.World.Container.CreateChild();
        services.Bind<CoreInput>().ToSelf().Single();
        services.Bind<PlayerInput>().ToInstance(page.SceneObject.Add<PlayerInput>());
        page.AddPanel("back").TakesPointer = false;
        var panel = services.Copy(content.LoadNow<SceneObject>("battle/hud/input"), page).Get<UIPlayerInputMediator>()!;
        panel.AbilityButton.SetIcon(content.LoadNow<Sprite>("icons/abilities/loose-cable"));
        panel.ExtraAbilityButton.SetIcon(content.LoadNow<Sprite>("icons/abilities/hot-rivets"));
        panel.ExtraAbilityButton.StartCooldown(TimeSpan.FromSeconds(14));
        panel.UltimateButton.SetIcon(content.LoadNow<Sprite>("icons/abilities/express-delivery"));
        panel.UltimateButton.EnergyProgress.InitProgress(0);
        panel.UltimateButton.SetActive(true);
        panel.DodgeButton.SetSegments(3);
        panel.DodgeButton.SetCurrentStamina(70, 100);
        panel.ReloadButton.StartReload(TimeSpan.FromSeconds(8));

        var items = services.Copy(content.LoadNow<SceneObject>("battle/hud/effects"), page).GetAllBelow<UIUnitEffectItem>();
        // The template decides how many items there are. Effects needs at least as many names, or
        // the index runs past its end; surplus names are not shown.
        for (var i = 0; i < items.Count; i++)
            items[i].Init(new UnitEffectState { Config = content.LoadNow<UnitEffectConfig>("configs/effects/" + Effects[i]) });
        var streak = services.Copy(content.LoadNow<SceneObject>("battle/hud/killStreak"), page).Get<UiKillStreak>()!;
        // The count is set first, so that the streak appears with 38 and not with an earlier
        // value.
        streak.SetKillCount(38);
        streak.ShowStreak();
    }
}
