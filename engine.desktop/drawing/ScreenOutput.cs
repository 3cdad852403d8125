using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws the frames of a world and shows them, in a quality that the machine can keep up with.</summary>
internal sealed class ScreenOutput : IDisposable
{
    private readonly World _world;
    private readonly Quality? _quality;
    private readonly FrameWatch _watch;
    private readonly QualityChoice _choice;
    private readonly FrameTimer _timer;
    private readonly WorldRenderer _renderer;

    /// <param name="quality">A fixed quality, or null to adapt it to the speed of the machine.</param>
    public ScreenOutput(World world, Quality? quality, FrameWatch watch, PicturesAhead ahead)
    {
        var gl = new OpenGl();
        _world = world;
        _quality = quality;
        _watch = watch;
        _watch.Card = gl;
        _choice = new QualityChoice(gl.CardName);
        _timer = new FrameTimer(gl, _choice);
        _renderer = new WorldRenderer(world, gl, quality ?? _choice.Current, watch, ahead);
        world.Drawing += Draw;
    }

    /// <summary>Shows the frame that was drawn last.</summary>
    public void Update()
    {
        if (Raylib.IsWindowMinimized())
            return;
        Raylib.SwapScreenBuffer();
        _timer.Shown();
        _watch.End(FramePart.Showing);
        _renderer.Quality = _quality ?? _choice.Current;
    }

    public void Dispose()
    {
        _world.Drawing -= Draw;
        _renderer.Dispose();
    }

    private void Draw()
    {
        if (Raylib.IsWindowMinimized())
            return;
        _watch.End(FramePart.Game);
        _timer.Begin();
        _renderer.Draw();
        _timer.End();
    }
}
