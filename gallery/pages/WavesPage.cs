/*
 * Freezes the survival panels and the pointers in chosen states, so that they can be compared
 * without playing. The local Panel makes a fresh copy of the whole survival interface on each
 * call, and Show uses just one part of each copy. Three groups stand at the left, in the middle
 * and at the right of the screen. The pointers follow in a loop, each set up through its data and
 * then placed.
 */
using Engine;
using Vortane.Core.Features.Mode.Survival.Client;
using Vortane.Core.Features.Pointing;

namespace Gallery;

/// <summary>The panels for the waves of a battle, all stages side by side, and the pointers to objects outside the screen.</summary>
public sealed class WavesPage : IPage
{
    public string Title => "Waves";

    public void Show(SceneObject stage, UiRect screen)
    {
        Stage.Light(stage, new Vector3(0, 15.5f, -12.5f));
        Stage.Ground(stage);
        var content = stage.World.Content;
        var timer = Panel(0.17f).MatchmakingTimer;
        timer.SetMaxTime(5).SetCurrentTime(3.4f);
        timer.SetActive(true, 0.5f);
        Panel(0.17f, line: 1).WaveDestroyedNotification.Notify(0, 0.5f, 1000);
        var waiting = Panel(0.17f, line: 2).MatchmakingTimer;
        waiting.SetWaiting(true);
        waiting.SetActive(true, 0.5f);

        var waveTimer = Panel(0.5f).WaveTimer;
        // Wave 11 of 12 is marked as the boss, with 7 of 10 on its timer.
        waveTimer.SetTotalWaves(12).SetWave(11, isBoss: true).SetMaxTime(10).SetCurrentTime(7);
        waveTimer.SetActive(true, 0.5f);
        Panel(0.5f, line: 1).KillRemainingEnemies.Show(0.5f, 1000);

        var progress = Panel(0.95f).WaveProgress;
        progress.SetTotalWaves(12).SetCurrentWave(11).SetTotalUnitsCount(48).SetDeadUnitsCount(17);
        progress.SetActive(true, 0.5f);

        var pointers = (string[])["default", "spawner", "ally", "totem"];
        for (var i = 0; i < pointers.Length; i++)
        {
            var pointer = stage.World.Copy(content.LoadNow<SceneObject>($"battle/hud/pointers/{pointers[i]}"), screen).Get<UIPointer>()!;
            // Called before Data is assigned, so the pointer is prepared first and then filled.
            pointer.OnGet();
            // The pointer to a gate is only visible while it pulses.
            var pulses = pointer.Type is UIPointerType.Spawner or UIPointerType.Ally;
            var portrait = pointer.Type == UIPointerType.Ally ? content.LoadNow<Sprite>("pictures/avatars/imke") : null;
            // The pointers with even numbers, "default" and "ally", have a message.
            // VisibleInsideViewport is set because they all stand inside the screen here.
            pointer.Data = new UIPointerData { Icon = portrait, Pulsation = pulses, HasMessage = i % 2 == 0, VisibleInsideViewport = true };
            // Multiplies by the screen's size per axis: the four pointers stand at 20, 40, 60 and
            // 80 percent of its width, at the same height.
            var at = new Vector2(0.2f + i * 0.2f, 0.3f) * stage.World.Canvases.ScreenSize;
            pointer.SetPositionAndRotation(at, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, i * 1.2f));
        }

        UISurvivalModePanel Panel(float across, int line = 0)
        {
            var panel = stage.World.Copy(content.LoadNow<SceneObject>("battle/hud/survival"), screen);
            var rect = (UiRect)panel.Transform;
            rect.AnchorMin = rect.AnchorMax = new Vector2(across, 1);
            rect.Pivot = new Vector2(0.5f, 1);
            rect.AnchoredPosition = new Vector2(0, -40 - line * 130);
            return panel.Get<UISurvivalModePanel>()!;
        }
    }
}
