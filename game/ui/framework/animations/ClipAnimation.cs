namespace Vortane.Core.UI.Animations;

/// <summary>Plays a clip, and finishes after the clip's duration. It can't jump to the end of a clip.</summary>
public sealed class ClipAnimation : AnimationComponent
{
    [Authored] private ClipPlayer _animation = null!;

    private CancellationTokenSource? _tokenSource;

    protected override void OnPlaying()
    {
        _animation.Play();
        _tokenSource = new CancellationTokenSource();
        FinishAfterClip(_tokenSource.Token).Forget();
    }

    protected override void OnPlayingInstantly()
    {
    }

    protected override void OnStopping()
    {
        _animation.Stop();
        Cancellation.End(ref _tokenSource);
    }

    private async Task FinishAfterClip(CancellationToken token)
    {
        await Wait.Seconds(_animation.Length, token);
        Finished.Invoke();
    }
}
