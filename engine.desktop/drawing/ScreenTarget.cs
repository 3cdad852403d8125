using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// The target for drawing frames: the window itself or, to smooth the edges of meshes, a buffer with several samples
/// for each pixel, which is copied to the window at the end.
/// </summary>
internal sealed class ScreenTarget(OpenGl gl) : IDisposable
{
    private (int Width, int Height, int Samples) _size = (0, 0, 1);
    private uint _framebuffer, _colors;

    public void Begin(int width, int height, int samples)
    {
        if (_size != (width, height, samples))
            Make(width, height, samples);
        Bind();
    }

    /// <summary>Makes it the target again, after drawing to another one.</summary>
    public void Bind()
    {
        if (_framebuffer == 0)
            Rlgl.DisableFramebuffer();
        else
            Rlgl.EnableFramebuffer(_framebuffer);
        Rlgl.Viewport(0, 0, _size.Width, _size.Height);
    }

    public void End()
    {
        if (_framebuffer != 0)
            gl.ShowSamples(_framebuffer, _size.Width, _size.Height);
    }

    public void Dispose()
    {
        if (_framebuffer == 0)
            return;
        gl.DeleteSamples(_colors);
        // The library deletes the attached depth with it, but no colours.
        Rlgl.UnloadFramebuffer(_framebuffer);
        _framebuffer = 0;
    }

    private void Make(int width, int height, int samples)
    {
        Dispose();
        _size = (width, height, samples);
        if (samples <= 1)
            return;
        _framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.EnableFramebuffer(_framebuffer);
        _colors = gl.AttachSamples(width, height, samples, isDepth: false);
        gl.AttachSamples(width, height, samples, isDepth: true);
    }
}
