/*
 * Plays a short scripted battle scene with the real activity views. Show prepares the stage and
 * starts Play, whose Run fills the panels, shows a gate with its countdown, then completes one
 * activity and gives the other new goals. The waits set the order of what is seen, and each gets
 * the token, so that the script can be cancelled between steps.
 */
using Engine;
using Vortane.Core.Battle;
using Vortane.Core.Battle.Client.Activity;
using Vortane.Core.Battle.Client.Activity.UI;
using Vortane.Core.UI.Hud;

namespace Gallery;

/// <summary>The activities of a battle: their announcement, their list, and changes in it.</summary>
public sealed class ActivitiesPage : IPage
{
    public string Title => "Activities";

    public void Show(SceneObject stage, UiRect screen)
    {
        Stage.Light(stage, new Vector3(0, 15.5f, -12.5f));
        Stage.Ground(stage);
        stage.Add<Play>().Run(screen);
    }

    private sealed class Play : SceneComponent
    {
        /// <summary>
        /// The call inside takes a function and so picks another Run, not this method again.
        /// </summary>
        public void Run(UiRect screen) => this.Run(async token =>
        {
            // Cards fly to positions in pixels, which are only right once the window has its final size.
            await Wait.Seconds(0.3, token);
            var panel = World.Copy(World.Content.LoadNow<UIActivityPanel>("battle/hud/activities"), screen);
            var description = World.Copy(World.Content.LoadNow<UIActivityDescriptionPanel>("battle/hud/activities/description"), screen);
            // Added to the template's own position, while the countdown bar below gets an absolute
            // one.
            description.Transform.AnchoredPosition += new Vector2(620, 330);
            var kill = Add("kill-units");
            var done = Add("clear-arena");
            description.Add(Copy("move-to-point"));
            ShowGate(screen);
            await Wait.Seconds(1.5, token);
            // Happens about 1.8 seconds after the start, and the new goals follow at about 6.3, so
            // that each change can be watched by itself.
            done.SetCompleted();
            await Wait.Seconds(4.5, token);
            // The same array goes to the item and to the pop-up, so that the pop-up announces a
            // goal the item was really given.
            var winded = Goals("Activity/KillUnits/Winded/Back", "Activity/KillUnits/Foreman");
            kill.SetTitle("Activity/KillUnits/Winded");
            kill.ChangeGoals(winded);
            description.PlayGoalPopUp(winded[0]);

            UIActivityPanelItem Add(string task)
            {
                var item = Copy(task);
                // The announcement is built from the item itself, so Copy must have set its title
                // and goals before.
                panel.PopUpPlayer.Play(item.BuildDescription());
                panel.Add(item);
                return item;
            }
        });

        /// <summary>Shows the countdown of a gate, at the gate and among the bars on the screen.</summary>
        private void ShowGate(UiRect screen)
        {
            var gate = World.Copy(World.Content.LoadNow<WaveGate>("battle/activities/gate"), Transform);
            gate.Transform.Position = new(5, 0, 1);
            // Both countdowns start with the same 15 in the same call, so that the one at the gate
            // and the one on the screen agree.
            World.Copy(World.Content.LoadNow<WaveTimeIndicator>("battle/activities/countdown"), gate.IndicatorTransform).Indicate(15);
            var bar = World.Copy(World.Content.LoadNow<UIWaveTimeIndicator>("battle/hud/activities/countdown"), screen);
            bar.Transform.AnchoredPosition = new(620, -300);
            bar.SmoothActivator.Activate();
            bar.Indicate(15);
        }

        private static ActivityGoal[] Goals(params string[] titles) => [.. titles.Select(title => new ActivityGoal(title, false, default, null))];

        /// <summary>
        /// The task is the last part of a config's path, so it must name an existing view, such as
        /// "kill-units". Title and goals come from that config, not from the template. The item
        /// isn't in a panel yet; the caller adds it to one.
        /// </summary>
        private UIActivityPanelItem Copy(string task)
        {
            var view = World.Content.LoadNow<ActivityViewConfig<UIActivityPanelItem, UIActivityGoal>>($"configs/activities/views/{task}");
            var item = World.Copy(view.PanelItemTemplate);
            item.SetTitle(view.InPanelDescription.Title);
            item.AddGoals(view.InPanelDescription.Goals);
            return item;
        }
    }
}
