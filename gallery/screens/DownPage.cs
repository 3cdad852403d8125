/*
 * Copies the panel of the fallen hero and the one for watching others, then chooses one of two
 * states. With a helper, the panel shows a progress that stands still at 0.62; without one, it
 * stays in waiting mode and the watching panel allows free switching.
 */
using Engine;
using Vortane.Core;
using Vortane.Core.Battle.Client;
using Vortane.Core.UI;

namespace Gallery;

/// <summary>The screen while the player's hero is down, with or without a helper.</summary>
public sealed class DownPage(bool isHelped) : GamePage
{
    public override string Title => isHelped ? "Helped up" : "Down";

    protected override void Show(UiRect page)
    {
        var services = page.World.Container.CreateChild();
        // The initializer switches the object off before the camera component is added, so the
        // binding is met without an active second camera.
        services.Bind<BattleCamera>().ToInstance(new SceneObject(page.World, "Camera") { Active = false }.Add<BattleCamera>());
        var panel = services.Copy(page.World.Content.LoadNow<SceneObject>("battle/hud/down"), page).Get<UIReanimationMediator>()!;
        var watching = services.Copy(page.World.Content.LoadNow<SceneObject>("battle/hud/watching"), page).Get<UICameraSwitchMediator>()!;
        panel.SmoothActivator.Activate();
        panel.EnableWaitingMode();
        if (isHelped)
        {
            var progress = new Progress();
            panel.ReanimationLayout.SetProgress(progress);
            panel.EnableReanimationMode();
            // Raised only after the layout has been given the progress, since an event without
            // listeners reaches nobody.
            progress.RaiseChanged();
        }
        else
        {
            watching.EnableFreeSwitchingMode();
            watching.SceneObject.Find("Who/Name")!.Get<Text>()!.Content = "Marlena von der Waterkant zu P";
        }
    }

    /// <summary>
    /// A progress that does not move by itself: its values are constants, and listeners hear of
    /// them only through RaiseChanged.
    /// </summary>
    private sealed class Progress : IProgress
    {
        public event Action? Completed;
        public event Action? Restored;
        public event Action? Changed;

        public float Ratio => 0.62f;

        public bool IsIncreased => true;

        public void RaiseChanged()
        {
            Changed?.Invoke();
            // The interface demands these two events but nothing here raises them; reading them
            // makes them count as used.
            _ = (Completed, Restored);
        }
    }
}
