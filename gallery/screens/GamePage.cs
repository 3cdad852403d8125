using Engine;
using Vortane.Core.UI;

namespace Gallery;

/// <summary>A page that needs the running game, because its content uses the game's services.</summary>
public abstract class GamePage : IPage
{
    public abstract string Title { get; }

    public void Show(SceneObject stage, UiRect page) => stage.Add<Guest>().Open(this, page).Forget();

    /// <summary>Called when the game is in its menu and shows no screen.</summary>
    protected abstract void Show(UiRect page);

    /// <summary>Hides what the page has made the game show, which would otherwise cover all later pages.</summary>
    protected virtual void Leave(World world)
    {
    }

    private sealed class Guest : SceneComponent
    {
        private GamePage? _shown;

        public async Task Open(GamePage page, UiRect rect)
        {
            await RunningGame.Of(World).Show(World, SceneObject);
            // The page before this one is removed at the end of the frame, and may then hide the window that this one shows.
            await Wait.NextFrame();
            if (!this.Exists())
                return;
            World.Container.Resolve<IUIService>().HideAll();
            page.Show(rect);
            _shown = page;
        }

        protected override void WhenDestroyed()
        {
            if (!World.HasEnded)
                _shown?.Leave(World);
            RunningGame.Of(World).Leave(World, SceneObject);
        }
    }
}
