/*
 * Fades a mesh in and out through the alpha of its material, and turns a blinking child on and off
 * with it.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>The object in the centre of an area. Its first child blinks while it is visible.</summary>
public sealed class Mine : SceneComponent
{
    [Authored, Fill(From.Own)] private MeshRenderer _mesh = null!;
    [Authored] private FadeSettings _fadeSettings;

    private SceneObject _blinkVfx = null!;
    private Fader<MeshRenderer> _meshFader = null!;

    public void Show(Action? completeCallback = null) => _meshFader.Unfade(() =>
    {
        // Runs as the fader's callback, so the blinking starts after the fade-in and before the
        // caller is told.
        _blinkVfx.Active = true;
        completeCallback?.Invoke();
    });

    public void Hide(Action? completeCallback = null)
    {
        _meshFader.Fade(completeCallback);
        // Switched off at once, without waiting for the fade.
        _blinkVfx.Active = false;
    }

    protected override void WhenCreated()
    {
        // Relies on the order of children: the blinking effect has to stay first.
        _blinkVfx = SceneObject.Children[0];
        _meshFader = new(_mesh, Fade, _fadeSettings);
    }

    private static Tween Fade(MeshRenderer mesh, float alpha, float duration) =>
        mesh.World.Tweens.To(() => mesh.Material!.Alpha, now => mesh.Material!.Alpha = now, alpha, duration, mesh);
}
