/*
 * Turns the renderers of a world into sorted runs in one draw queue and draws these runs in
 * several rounds. For each camera the queue is filled and finished, its shadow casters go into the
 * shadow map, and then the screen target gets the solid runs, the sky, the transparent runs, the
 * scene's canvases and the veils. DrawOnCanvas and DrawAhead send the same queue through the same
 * rounds, without a camera. Each of these paths clears the queue first, so one has to be done with
 * its runs before another starts. The rounds also share the driver's state for depth, blending and
 * culling, which two helpers switch between solid and clear.
 */
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws a world for its cameras: first the shadows of the sun, then solid meshes, the sky, and everything else.</summary>
internal sealed class SceneRenderer : IDisposable
{
    private readonly OpenGl _gl;
    private readonly ScreenTarget _target;
    private readonly Textures _textures;
    private readonly CanvasRenderer _canvases;
    private readonly FrameWatch _watch;
    private readonly DrawQueue _queue = new();
    private readonly Collector _collector;
    private readonly ShaderProgram _depth = new("solid.vert", "shadow.frag");
    private readonly ShaderProgram _sprites = new("sprite.vert", "sprite.frag");
    private readonly ShaderProgram _dots = new("sprite.vert", "sprite.frag", "DOT");
    private readonly ShaderProgram _masked = new("sprite.vert", "sprite.frag", "MASKED");
    private readonly Sky _sky = new();
    private readonly List<Camera> _cameras = [];
    private ShadowMap _shadows;
    private MeshShaders _meshes;
    private Quality _quality;

    public SceneRenderer(OpenGl gl, Quality quality, ScreenTarget target, Textures textures, CanvasRenderer canvases, FrameWatch watch)
    {
        _gl = gl;
        _target = target;
        _textures = textures;
        _canvases = canvases;
        _watch = watch;
        _collector = new Collector(_queue, textures);
        _quality = quality;
        _shadows = new ShadowMap(gl, quality.ShadowSize);
        _meshes = new MeshShaders(quality.HasSoftShadows);
    }

    /// <summary>
    /// Only the parts that differ are made again, because both are costly to replace. From Low to
    /// Medium the shadow size stays 1536 and just the mesh shaders change; from Medium to High just
    /// the shadow map does. The number of samples has no effect here.
    /// </summary>
    public Quality Quality
    {
        get => _quality;
        set
        {
            var before = _quality;
            _quality = value;
            if (before.ShadowSize != value.ShadowSize)
            {
                _shadows.Dispose();
                _shadows = new ShadowMap(_gl, value.ShadowSize);
            }

            if (before.HasSoftShadows != value.HasSoftShadows)
            {
                _meshes.Dispose();
                _meshes = new MeshShaders(value.HasSoftShadows);
            }
        }
    }

    /// <summary>Draws all cameras in their order, each followed by its overlays.</summary>
    public void Draw(World world)
    {
        _cameras.Clear();
        var all = world.Cameras.All;
        for (var i = 0; i < all.Count; i++)
        {
            // A camera without layers draws nothing itself and only has overlays.
            if (all[i].Layers.Bits == 0 || IsOverlay(all, all[i]))
                continue;
            // Inserts by Order from the back. Cameras of equal Order keep their sequence in the
            // world, as the comparison is strict: 5, 1, 5 becomes 1, 5, 5 with the earlier 5 still
            // ahead.
            var place = _cameras.Count;
            while (place > 0 && _cameras[place - 1].Order > all[i].Order)
                place--;
            _cameras.Insert(place, all[i]);
        }

        for (var i = 0; i < _cameras.Count; i++)
        {
            // Only the first camera skips clearing the depth, so the target must have an empty
            // depth when the frame starts.
            Draw(world, _cameras[i], isFirst: i == 0);
            foreach (var overlay in _cameras[i].Overlays)
            {
                // Overlays are drawn in the sequence of their list; their own Order isn't
                // considered.
                if (overlay.Exists() && overlay.IsWorking && overlay.Layers.Bits != 0)
                    Draw(world, overlay, isOverlay: true);
            }
        }
    }

    /// <summary>Draws the meshes, sprites and particles below a screen canvas, at their position on it.</summary>
    public void DrawOnCanvas(World world, ReadOnlySpan<Renderer> things, in DrawItem item)
    {
        var view = new View(world.Canvases.ScreenSize);
        _queue.Clear();
        // The item's alpha goes where the scene passes 1, so that the things fade with their
        // canvas.
        foreach (var thing in things)
            _collector.Add(thing, view, world.Clock.Now, item.Color.A);
        _queue.Finish();
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)item.Clip.X, (int)item.Clip.Y, (int)MathF.Ceiling(item.Clip.Width), (int)MathF.Ceiling(item.Clip.Height));
        // Clearing respects the scissor, so it must be set before: only the depth inside the clip
        // is lost. Without clearing, depths from earlier drawing could hide these things.
        ClearDepth();
        Rlgl.EnableDepthTest();
        _meshes.SetLight(view, Light.OnCanvas, _shadows, default, 0);
        DrawRuns(view, Light.OnCanvas);
        DrawVeils();
        Rlgl.DisableScissorTest();
    }

    /// <summary>
    /// Draws something invisible with each shader, in every way in which it is used later. Drivers only finish a shader when
    /// it first draws, which can take 50 ms, and the picture would freeze in the middle of the first battle.
    /// </summary>
    public void DrawAhead()
    {
        // Five pixels: four for the 2 x 2 picture and one for its second, smaller level.
        var picture = Textures.Upload([0, 0, 0, 0, 0], 2, 2, 2);
        // All three corners lie on one point, so the triangle covers no pixel but still makes the
        // driver run the shader.
        var speck = new Mesh { Vertices = new Vector3[3], Triangles = [0, 1, 2] };
        _queue.Clear();
        // Texture 0 and a real one lead to different shaders, both for meshes and for sprites.
        foreach (var texture in (ReadOnlySpan<uint>)[0, picture])
        {
            foreach (var pass in Enum.GetValues<DrawQueue.Pass>())
                _queue.Add(speck, default, texture, pass, pass == DrawQueue.Pass.Solid, 0, 0);
            _queue.Add(default, texture, DrawQueue.Pass.Clear, 0, 0);
        }

        _queue.Add(default, picture, DrawQueue.Pass.Clear, 0, 0, masking: SpriteMasking.Outside);
        _queue.Finish();
        Rlgl.EnableDepthTest();
        SetSolidState();
        _shadows.Begin();
        _depth.Use();
        // The first run is a solid one, since solid pieces were queued and sort before the others.
        _queue.Draw(_queue.Runs[0]);
        _target.Bind();
        var view = new View(Vector2.One);
        _meshes.SetLight(view, Light.OnCanvas, _shadows, default, 0);
        _masked.Use();
        // The masked piece is queued without a mask, so SetMask leaves it alone and the texture
        // has to be set here.
        _masked.SetTexture("mask", TextureSlot.Mask, picture);
        DrawRuns(view, Light.OnCanvas, hasSky: true);
        _canvases.DrawAhead(picture);
        DrawVeils();
        Rlgl.DisableDepthTest();
        _canvases.DrawAhead(picture);
        Rlgl.UnloadTexture(picture);
    }

    /// <summary>
    /// Frees only what this class made. The target, textures and canvases came through the
    /// constructor and stay with their owner.
    /// </summary>
    public void Dispose()
    {
        _meshes.Dispose();
        _shadows.Dispose();
        _queue.Dispose();
        _depth.Dispose();
        _sprites.Dispose();
        _dots.Dispose();
        _masked.Dispose();
        _sky.Dispose();
    }

    private static bool IsOverlay(IReadOnlyList<Camera> cameras, Camera camera)
    {
        for (var i = 0; i < cameras.Count; i++)
        {
            if (cameras[i].Overlays.Contains(camera))
                return true;
        }

        return false;
    }

    private void Draw(World world, Camera camera, bool isFirst = false, bool isOverlay = false)
    {
        var view = new View(camera);
        _queue.Clear();
        foreach (var renderer in world.Visuals.Renderers)
        {
            if (!renderer.IsOnCanvas && camera.Layers.Contains(renderer.SceneObject.Layer))
                _collector.Add(renderer, view, world.Clock.Now, 1);
        }

        _queue.Finish();
        _watch.End(FramePart.Collecting);
        Rlgl.EnableDepthTest();
        var light = Light.Of(world.Visuals.Sun);
        // The projection and texel of the shadow map are passed on to SetLight, so the shadows
        // have to be drawn before the meshes.
        var sun = DrawShadows(view, light.Direction, out var texel);
        _watch.End(FramePart.Shadows);
        if (!isFirst)
            ClearDepth();
        _meshes.SetLight(view, light, _shadows, sun, texel);
        // An overlay gets no sky, which keeps the picture below visible wherever the overlay has
        // nothing.
        DrawRuns(view, light, hasSky: !isOverlay);
        _canvases.DrawScene(world, camera, view.Projection);
        DrawVeils();
        _watch.End(FramePart.Effects);
    }

    private Matrix4x4 DrawShadows(in View view, Vector3 direction, out float texel)
    {
        var projection = _shadows.Look(direction, view, out texel);
        SetSolidState();
        _shadows.Begin();
        _depth.Use();
        _depth.Set("viewProjection", projection);
        // The runs are those collected for this camera, so a thing on a layer that it doesn't show
        // casts no shadow either.
        foreach (var run in _queue.Runs)
        {
            if (run.Look.CastsShadow)
                _queue.Draw(run);
        }

        // Without this, the scene would be drawn into the shadow map.
        _target.Bind();
        return projection;
    }

    /// <param name="hasSky">Whether to draw the sky after the solid meshes.</param>
    private void DrawRuns(in View view, in Light light, bool hasSky = false)
    {
        // Relies on the order of the runs: solid first, veils last. The first run that isn't solid
        // triggers the sky and the switch to the clear state, once. If there is none, or veils
        // follow the solid runs directly, the lines after the loop do both.
        var pass = DrawQueue.Pass.Solid;
        SetSolidState();
        ShaderProgram? used = null;
        foreach (var run in _queue.Runs)
        {
            if (run.Look.Pass == DrawQueue.Pass.Veil)
                break;
            if (run.Look.Pass != DrawQueue.Pass.Solid && pass == DrawQueue.Pass.Solid)
            {
                if (hasSky)
                    EndSolid(view, light);
                hasSky = false;
                SetClearState();
                // The sky has used its own shader meanwhile, so the next run must select its
                // shader again even if it is the same.
                used = null;
            }

            pass = run.Look.Pass;
            var shader = ShaderOf(run.Look);
            if (used != shader)
            {
                shader.Use();
                // Mesh shaders get their view from SetLight, which has to run before this method.
                if (run.Look.Mesh is null)
                    shader.Set("viewProjection", view.Projection);
            }

            used = shader;
            // Set for each run, because a shader keeps its values: the lift of a ground run would
            // otherwise carry over to the next mesh.
            if (run.Look.Mesh is not null)
                shader.Set("lift", pass == DrawQueue.Pass.Ground ? Collector.Lift : 0);
            if (run.Look.Texture != 0)
                shader.SetTexture("picture", TextureSlot.Picture, run.Look.Texture);
            if (shader == _masked)
                SetMask(run.Look);
            _queue.Draw(run);
        }

        if (hasSky)
            EndSolid(view, light);
        SetClearState();
    }

    private void EndSolid(in View view, in Light light)
    {
        _sky.Draw(view, light);
        _watch.End(FramePart.Meshes);
    }

    /// <summary>
    /// Draws the veils after everything else, which their depth would hide otherwise: first only the depth, then the colour
    /// of the nearest surface.
    /// </summary>
    private void DrawVeils()
    {
        var runs = _queue.Runs;
        var first = runs.Length;
        // Counts back over the veils at the end: for the passes Solid, Clear, Veil, Veil it stops
        // at 2.
        while (first > 0 && runs[first - 1].Look.Pass == DrawQueue.Pass.Veil)
            first--;
        if (first == runs.Length)
            return;
        SetSolidState();
        // This round fills the depth only. In the next one, just the surfaces at exactly that
        // depth pass the test, so both rounds must use the same shader and lift.
        Rlgl.ColorMask(false, false, false, false);
        Draw(runs[first..]);
        Rlgl.ColorMask(true, true, true, true);
        SetClearState();
        // The clear state has turned culling off, but back faces were left out of the depth round
        // and have to be left out here too.
        Rlgl.EnableBackfaceCulling();
        Draw(runs[first..]);
        SetClearState();

        void Draw(ReadOnlySpan<DrawQueue.Run> veils)
        {
            foreach (var run in veils)
            {
                var shader = _meshes.For(run.Look.Texture);
                shader.Use();
                shader.Set("lift", 0);
                if (run.Look.Texture != 0)
                    shader.SetTexture("picture", TextureSlot.Picture, run.Look.Texture);
                _queue.Draw(run);
            }
        }
    }

    /// <summary>
    /// The order of the checks matters: a mesh ignores masking, and a masked piece without a
    /// texture uses the masked shader, not the one for dots.
    /// </summary>
    private ShaderProgram ShaderOf(in DrawQueue.Piece look) => look.Mesh is not null
        ? _meshes.For(look.Texture)
        : look.Masking != SpriteMasking.No ? _masked : look.Texture == 0 ? _dots : _sprites;

    private void SetMask(in DrawQueue.Piece look)
    {
        if (look.Mask is not { Sprite: { } sprite } mask || !mask.TryProject(out var toMask))
            return;
        _masked.Set("isOutside", look.Masking == SpriteMasking.Outside ? 1 : 0);
        _masked.Set("toMask", toMask);
        _masked.Set("maskArea", Collector.SourceOf(sprite));
        _masked.SetTexture("mask", TextureSlot.Mask, _textures.Of(sprite.Texture));
    }

    private static void SetSolidState()
    {
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
        // Front faces run clockwise here; what OpenGL calls the front is our back.
        Rlgl.SetCullFace(0);
    }

    /// <summary>
    /// Clear things are tested against the depth but don't write it, so they never hide each other
    /// and their order in the queue decides. Colours must be premultiplied: red at half alpha is
    /// (0.5, 0, 0, 0.5).
    /// </summary>
    private static void SetClearState()
    {
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
    }

    private static void ClearDepth()
    {
        // The driver clears the depth only while writing to it is allowed. The call clears the
        // colours as well, hence the mask around it, which keeps the picture drawn so far.
        Rlgl.EnableDepthMask();
        Rlgl.ColorMask(false, false, false, false);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }
}
