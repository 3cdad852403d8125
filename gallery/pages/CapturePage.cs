/*
 * Shows two capture areas in different states and a moving cart, each set up by hand instead of by
 * a running activity. Show pairs each area in the scene with a progress bar on the screen, and
 * Fill gives both the same numbers. After that it activates the escort area and starts the cart.
 */
using Engine;
using Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;
using Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;
using Vortane.Core.UI.Hud.Activity.SapperActivity;

namespace Gallery;

/// <summary>Activities in which heroes stand in an area: an empty area, one that two heroes capture, and a cart that they escort.</summary>
public sealed class CapturePage : IPage
{
    public string Title => "Capture and escort";

    public void Show(SceneObject stage, UiRect screen)
    {
        Stage.Light(stage, new Vector3(0, 13, -11));
        Stage.Ground(stage);
        var world = stage.World;
        // The loop runs twice, with 0 and then 2 invaders; the number also sets the places, z = 3
        // and -2 in the scene and y = -300 and -372 on the screen.
        for (var invaders = 0; invaders <= 2; invaders += 2)
        {
            var view = world.Copy(world.Content.LoadNow<CapturableAreaView>("battle/activities/area-view"), stage.Transform);
            view.Transform.Position = new Vector3(-6, 0, 3 - invaders * 2.5f);
            view.Radius = 2;
            Fill(view, invaders);
            var bar = world.Copy(world.Content.LoadNow<UISapperActivityAreaProgressBar>("battle/hud/activities/area"), screen);
            ((UiRect)bar.Transform).AnchoredPosition = new Vector2(0, -300 - invaders * 36);
            bar.AreaIndex = invaders == 0 ? "A" : "B";
            Fill(bar, invaders);
            bar.SmoothActivator.Activate();
            bar.RisingAnimation.Show();
        }

        var escort = world.Copy(world.Content.LoadNow<CartEscortTaskSceneData>("battle/activities/escort"), stage.Transform);
        escort.CapturableArea.View.Radius = 4;
        escort.CapturableArea.View.State = CartCapturableAreaView.ViewState.Active;
        escort.CapturableArea.View.Show();
        escort.Cart.View.MovementIndicator.InvadersCount = 2;
        escort.Cart.MovementBehaviour.MovementSpeed = 0.5f;
        escort.Cart.MovementBehaviour.RotationSpeed = 60;
        // The cart gets its speeds first and is reset before it starts along its path.
        escort.Cart.MovementBehaviour.ResetPathMovement();
        escort.Cart.MovementBehaviour.StartPathMovement();
    }

    private static void Fill<T>(T view, int invaders) where T : ICapturedReceiver, ICaptureProgressReceiver, ICaptureSpeedReceiver
    {
        view.MaxProgress = 50;
        // No invaders give 5 of 50, two give 35 of 50.
        view.CurrentProgress = 5 + invaders * 15;
        view.IsCaptured = invaders > 0;
        view.CaptureSpeed = invaders;
    }
}
