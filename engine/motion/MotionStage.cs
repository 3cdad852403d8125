/*
 * Steps the animators first and the clip players second, so a value that both set in a tick stays
 * as the ClipPlayer set it. Members add themselves.
 */
namespace Engine;

/// <summary>Updates everything that plays clips, once in each tick.</summary>
internal sealed class MotionStage
{
    public readonly Roll<Animator> Animators = new();
    public readonly Roll<ClipPlayer> Players = new();

    public void Step(float seconds)
    {
        foreach (var animator in Animators.Round())
        {
            if (animator.IsWorking)
                animator.Step(seconds);
        }

        foreach (var player in Players.Round())
        {
            if (player.IsWorking)
                player.Step(seconds);
        }
    }
}
