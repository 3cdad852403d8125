using Engine;
using Vortane.Core.UI;

namespace Gallery;

/// <summary>A screen of the game over its real menu, with what a player sees on it.</summary>
public sealed class ScreenPage(Type screen) : IPage
{
    public string Title => screen.Name;

    public void Show(SceneObject stage, UiRect page)
    {
        var guest = stage.Add<Guest>();
        guest.Open(screen).Forget();
    }

    private sealed class Guest : SceneComponent
    {
        public async Task Open(Type screen)
        {
            await RunningGame.Of(World).Show(World, SceneObject);
            if (!this.Exists())
                return;
            var ui = World.Container.Resolve<IUIService>();
            ui.HideAll();
            var show = typeof(IUIService).GetMethod(nameof(IUIService.ShowAsync))!.MakeGenericMethod(screen);
            await (Task)show.Invoke(ui, [])!;
            if (ui.ActiveScreen is UIScreen shown)
                Samples.Fill(shown);
        }

        protected override void WhenDestroyed() => RunningGame.Of(World).Leave(World, SceneObject);
    }
}
