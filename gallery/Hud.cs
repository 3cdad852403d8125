/*
 * Fills a screen with copies of the game's own battle panels and gives each of them invented
 * values once. Build first binds the services in a container of its own, because its local
 * function Add copies the panels through that container. The team cards and the controls have
 * local functions too, which use the same container and content.
 */
using Engine;
using Vortane.Core.Battle;
using Vortane.Core.Battle.Shared;
using Vortane.Core.Battle.Shared.Unit;
using Vortane.Core.Features.Mode.Survival.Client;
using Vortane.Core.Systems.Client.Voice;
using Vortane.Core.Systems.Input;
using Vortane.Core.UI;
using Vortane.Core.UI.Hud;
using Vortane.Core.UI.Hud.KillStreak;
using Vortane.Core.UI.Input;
using Vortane.Infrastructure;
using Vortane.Meta.Features.Player;

namespace Gallery;

/// <summary>
/// The interface of a battle in progress: one ability is ready, one cools down, the ultimate is charged.
/// </summary>
internal static class Hud
{
    /// <summary>
    /// Each name fills the item at the same index of the effects panel, so the panel needs at least
    /// as many items as there are names here.
    /// </summary>
    private static readonly string[] Effects = ["burning", "sticky", "soup", "buddies-two", "coffee", "under-seal", "patched"];

    /// <summary>The own hero first.</summary>
    private static readonly (string Name, string Hero, string Class, float Health, float Energy)[] Team =
        [("Marlena", "fenna", "striker", 0.7f, 1), ("Old Tom", "boje", "tank", 0.42f, 0.3f), ("Ines von der Waterkant", "imke", "support", 1, 0.6f), ("Piet", "gesa", "striker", 0.86f, 0.1f)];

    public static void Build(UiRect screen)
    {
        var (world, content) = (screen.World, screen.World.Content);
        // A child container keeps these bindings out of the world's own one. They must be complete
        // before the first call of Add.
        var services = world.Container.CreateChild();
        services.Bind<CoreInput>().ToSelf().Single();
        services.Bind<PlayerInput>().ToInstance(screen.SceneObject.Add<PlayerInput>());
        services.Bind<ITemplateFactory>().ToInstance(new ContainerObjectFactory(services));
        services.Bind<IVoiceChannel>().ToInstance(new StubVoiceChannel("Crew"));
        // Built from nulls alone: it can be handed to whatever asks for a PlayerService, but has
        // nothing behind it to work with.
        services.Bind<PlayerService>().ToInstance(new PlayerService(null!, null!, null!, null!, null!, null!, null!, null!));

        AddTeam();
        var waves = Add("survival").Get<UISurvivalModePanel>()!.WaveProgress;
        // Wave 6 of 12 with 18 of 48 units dead, so 37.5 % of this wave is done.
        waves.SetTotalWaves(12).SetCurrentWave(6).SetTotalUnitsCount(48).SetDeadUnitsCount(18);
        waves.SetActive(true, 0.5f);
        var timer = Add("mission-timer").Get<UIMissionTimer>()!;
        timer.SetActiveState();
        // 252 s are 4 minutes and 12 seconds.
        timer.UpdateTimer(TimeSpan.FromSeconds(252), forced: true);
        AddControls(Add("input").Get<UIPlayerInputMediator>()!);

        var items = Add("effects").GetAllBelow<UIUnitEffectItem>();
        for (var i = 0; i < Effects.Length; i++)
            items[i].Init(new UnitEffectState { Config = content.LoadNow<UnitEffectConfig>("configs/effects/" + Effects[i]) });
        var streak = Add("kill-streak").Get<UiKillStreak>()!;
        streak.SetKillCount(38);
        streak.ShowStreak();

        // Get and Find results are used with "!", which checks nothing at run time: a panel that
        // lacks the expected component or child ends in a null reference.
        SceneObject Add(string panel) => services.Copy(content.LoadNow<SceneObject>("battle/hud/" + panel), screen);

        void AddTeam()
        {
            var cards = (UiRect)Add("team").Find("Cards")!.Transform;
            foreach (var (name, hero, role, health, energy) in Team)
            {
                // The own card is recognised by its hero, so no other entry of Team may have the
                // hero of the first one.
                var isOwn = hero == Team[0].Hero;
                var card = services.Copy(content.LoadNow<SceneObject>(isOwn ? "battle/hud/team/own-card" : "battle/hud/team/card"), cards);
                card.Find("Face")!.Get<Image>()!.Sprite = content.LoadNow<Sprite>("pictures/avatars/" + hero);
                card.Find("Face/Class/Icon")!.Get<Image>()!.Sprite = content.LoadNow<Sprite>("icons/classes/" + role);
                card.Find("Lines/Head/Voice")!.Active = card.Find("Lines/Head/Link")!.Active = false;
                card.Find("Lines/Head/Name")!.Get<Text>()!.Content = name;
                // The number is derived from the same value as the health bar: 0.42 gives 420.
                card.Find("Lines/Head/Score")!.Get<Text>()!.Content = $"{health * 1000:0}";
                var bar = card.Find("Lines/Health")!.Get<Bar>()!;
                bar.Color.UpdateColor(isOwn, BattleUnitType.Player);
                // Health and energy are fractions, hence the maximum of 1.
                bar.Set(health, 1);
                card.Find("Lines/Energy")!.Get<Bar>()!.Set(energy, 1);
            }
        }

        void AddControls(UIPlayerInputMediator panel)
        {
            panel.AbilityButton.SetIcon(content.LoadNow<Sprite>("icons/abilities/loose-cable"));
            panel.ExtraAbilityButton.SetIcon(content.LoadNow<Sprite>("icons/abilities/hot-rivets"));
            // The cooldown, like the reload below, is started when the page is built, so the
            // picture depends on how long it has been open.
            panel.ExtraAbilityButton.StartCooldown(TimeSpan.FromSeconds(14));
            panel.UltimateButton.SetIcon(content.LoadNow<Sprite>("icons/abilities/express-delivery"));
            panel.UltimateButton.EnergyProgress.InitProgress(0);
            panel.UltimateButton.SetActive(true);
            panel.DodgeButton.SetSegments(3);
            // With three equal segments, 70 of 100 is 2.1 segments: two full ones and a tenth of
            // the third.
            panel.DodgeButton.SetCurrentStamina(70, 100);
            panel.ReloadButton.StartReload(TimeSpan.FromSeconds(8));
            // The game shows them when somebody else is in the voice channel.
            foreach (var button in panel.GetAllBelow<VoiceChatButton>(inactive: true))
                button.SceneObject.Active = true;
        }
    }
}
