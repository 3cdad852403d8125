namespace Engine;

/// <summary>Moves everything that plays clips, once a tick.</summary>
internal sealed class MotionStage
{
    public readonly Roll<Animator> Animators = new();
    public readonly Roll<ClipPlayer> Players = new();

    public void Step(float seconds)
    {
        // An event may switch players off; the one that takes the free place is stepped a tick later at worst.
        for (var i = 0; i < Animators.Items.Length; i++)
            Animators.Items[i].Step(seconds);
        for (var i = 0; i < Players.Items.Length; i++)
            Players.Items[i].Step(seconds);
    }
}
