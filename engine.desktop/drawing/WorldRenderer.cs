/*
 * Owns the renderers of one world and runs them in a fixed order for each frame: the target is
 * begun and cleared, the scene drawn, then the canvases on top, and the target ended. Scene and
 * canvases share one Textures and need each other, so the canvases reach the scene through a
 * delegate.
 */
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws everything that a world shows: what its cameras see, then its interface.</summary>
internal sealed class WorldRenderer : IDisposable
{
    private readonly World _world;
    private readonly FrameWatch _watch;
    private readonly Textures _textures;
    private readonly CanvasRenderer _canvases;
    private readonly SceneRenderer _scene;
    private readonly ScreenTarget _target;
    private readonly CanvasRenderer.DrawThings _drawThings;
    private int _frames;

    public WorldRenderer(World world, OpenGl gl, Quality quality, FrameWatch watch, PicturesAhead ahead)
    {
        _textures = new Textures(ahead);
        _world = world;
        _watch = watch;
        _target = new ScreenTarget(gl);
        _canvases = new CanvasRenderer(_textures);
        _scene = new SceneRenderer(gl, quality, _target, _textures, _canvases, watch);
        _drawThings = (things, in item) => _scene.DrawOnCanvas(_world, things, item);
    }

    public Quality Quality
    {
        get => _scene.Quality;
        set => _scene.Quality = value;
    }

    public void Draw()
    {
        _target.Begin(_world.Device.Width, _world.Device.Height, Quality.Samples);
        // By then the first picture is on the screen, and the game still loads.
        if (++_frames == 2)
            _scene.DrawAhead();
        // Drawing the sky turns depth writing off, and OpenGL clears the depth buffer only while
        // it is on.
        Rlgl.EnableDepthMask();
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
        _canvases.BeginFrame();
        _scene.Draw(_world);
        _canvases.DrawScreen(_world, _drawThings);
        _target.End();
        _textures.UploadAhead();
        _watch.End(FramePart.Interface);
    }

    /// <summary>
    /// The textures go last, as the scene and the canvases hold them.
    /// </summary>
    public void Dispose()
    {
        _scene.Dispose();
        _target.Dispose();
        _canvases.Dispose();
        _textures.Dispose();
    }
}
