using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws what cameras see of a world: the sun's shadows first, then what is solid, then the sky, then the rest.</summary>
internal sealed class SceneRenderer : IDisposable
{
    private readonly ScreenTarget _target;
    private readonly Textures _textures;
    private readonly CanvasRenderer _canvases;
    private readonly DrawQueue _queue = new();
    private readonly Collector _collector;
    private readonly ShaderProgram _depth = new("solid.vert", "shadow.frag");
    private readonly ShaderProgram _sprites = new("sprite.vert", "sprite.frag");
    private readonly ShaderProgram _dots = new("sprite.vert", "sprite.frag", "DOT");
    private readonly ShaderProgram _masked = new("sprite.vert", "sprite.frag", "MASKED");
    private readonly ShaderProgram _sky = new("sky.vert", "sky.frag");
    private readonly uint _nothing = Rlgl.LoadVertexArray();
    private readonly List<Camera> _cameras = [];
    private ShadowMap _shadows;
    private ShaderProgram _solid, _textured;
    private Quality _quality;

    public SceneRenderer(Quality quality, ScreenTarget target, Textures textures, CanvasRenderer canvases)
    {
        _target = target;
        _textures = textures;
        _canvases = canvases;
        _collector = new Collector(_queue, textures);
        _quality = quality;
        _shadows = new ShadowMap(quality.ShadowSize);
        LoadShaders();
    }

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
                _shadows = new ShadowMap(value.ShadowSize);
            }

            if (before.HasSoftShadows != value.HasSoftShadows)
            {
                UnloadShaders();
                LoadShaders();
            }
        }
    }

    /// <summary>Camera after camera by their order, each followed by its overlays.</summary>
    public void Draw(World world)
    {
        _cameras.Clear();
        var all = world.Cameras.All;
        for (var i = 0; i < all.Count; i++)
        {
            // One that draws no layer is there for others to hang on to.
            if (all[i].Layers.Bits == 0 || IsOverlay(all, all[i]))
                continue;
            var place = _cameras.Count;
            while (place > 0 && _cameras[place - 1].Order > all[i].Order)
                place--;
            _cameras.Insert(place, all[i]);
        }

        for (var i = 0; i < _cameras.Count; i++)
        {
            Draw(world, _cameras[i], isFirst: i == 0);
            foreach (var overlay in _cameras[i].Overlays)
            {
                if (overlay.Exists() && overlay.IsWorking && overlay.Layers.Bits != 0)
                    Draw(world, overlay, isOverlay: true);
            }
        }
    }

    /// <summary>Draws what stands below a canvas of the screen, at its place there.</summary>
    public void DrawOnCanvas(World world, ReadOnlySpan<Renderer> things, in DrawItem item)
    {
        var view = new View(world.Canvases.ScreenSize);
        _queue.Clear();
        foreach (var thing in things)
            _collector.Add(thing, view, world.Clock.Now, item.Color.A);
        _queue.Finish();
        Rlgl.EnableScissorTest();
        Rlgl.Scissor((int)item.Clip.X, (int)item.Clip.Y, (int)MathF.Ceiling(item.Clip.Width), (int)MathF.Ceiling(item.Clip.Height));
        ClearDepth();
        Rlgl.EnableDepthTest();
        SetLight(view, Light.OnCanvas, default);
        DrawRuns(view, Light.OnCanvas);
        Rlgl.DisableScissorTest();
    }

    public void Dispose()
    {
        UnloadShaders();
        _shadows.Dispose();
        _queue.Dispose();
        _depth.Dispose();
        _sprites.Dispose();
        _dots.Dispose();
        _masked.Dispose();
        _sky.Dispose();
        Rlgl.UnloadVertexArray(_nothing);
    }

    [MemberNotNull(nameof(_solid), nameof(_textured))]
    private void LoadShaders()
    {
        var softness = _quality.HasSoftShadows ? "SOFT" : "HARD";
        _solid = new ShaderProgram("solid.vert", "solid.frag", softness);
        _textured = new ShaderProgram("solid.vert", "solid.frag", softness, "TEXTURED");
    }

    private void UnloadShaders()
    {
        _solid.Dispose();
        _textured.Dispose();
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
        Rlgl.EnableDepthTest();
        var light = Light.Of(world.Visuals.Sun);
        var shadow = DrawShadows(view, light.Direction);
        if (!isFirst)
            ClearDepth();
        SetLight(view, light, shadow);
        DrawRuns(view, light, hasSky: !isOverlay);
        _canvases.DrawScene(world, camera, view.Projection);
    }

    private Matrix4x4 DrawShadows(in View view, Vector3 direction)
    {
        var projection = _shadows.Look(direction, view);
        SetSolidState();
        _shadows.Begin();
        _depth.Use();
        _depth.Set("viewProjection", projection);
        foreach (var run in _queue.Runs)
        {
            if (run.Look.CastsShadow)
                _queue.Draw(run);
        }

        _target.Bind();
        return projection;
    }

    /// <summary>Tells both shaders of meshes where they are seen from and in which light.</summary>
    private void SetLight(in View view, in Light light, in Matrix4x4 shadow)
    {
        SetLight(_textured, view, light, shadow);
        SetLight(_solid, view, light, shadow);
    }

    private void SetLight(ShaderProgram shader, in View view, in Light light, in Matrix4x4 shadow)
    {
        shader.Use();
        shader.Set("viewProjection", view.Projection);
        shader.Set("shadowProjection", shadow);
        shader.Set("sunDirection", light.Direction);
        shader.Set("sunColor", light.Color);
        shader.Set("ambient", light.Ambient);
        shader.Set("sky", light.Sky);
        shader.Set("fog", light.Fog);
        shader.Set("eye", view.Eye);
        shader.Set("shadowStep", light.HasShadows ? 1f / _shadows.Size : 0);
        shader.SetTexture("shadowMap", 1, _shadows.Texture);
    }

    /// <param name="hasSky">Paints it behind what is solid.</param>
    private void DrawRuns(in View view, in Light light, bool hasSky = false)
    {
        var pass = DrawQueue.Pass.Solid;
        SetSolidState();
        ShaderProgram? used = null;
        foreach (var run in _queue.Runs)
        {
            if (run.Look.Pass != DrawQueue.Pass.Solid && pass == DrawQueue.Pass.Solid)
            {
                if (hasSky)
                    DrawSky(view, light);
                hasSky = false;
                SetClearState();
                used = null;
            }

            pass = run.Look.Pass;
            var shader = ShaderOf(run.Look);
            if (used != shader)
            {
                shader.Use();
                if (run.Look.Mesh is null)
                    shader.Set("viewProjection", view.Projection);
            }

            used = shader;
            if (run.Look.Mesh is not null)
                shader.Set("lift", pass == DrawQueue.Pass.Ground ? Collector.Lift : 0);
            if (run.Look.Texture != 0)
                shader.SetTexture("picture", 0, run.Look.Texture);
            if (shader == _masked)
                SetMask(run.Look);
            _queue.Draw(run);
        }

        if (hasSky)
            DrawSky(view, light);
        SetClearState();
    }

    private ShaderProgram ShaderOf(in DrawQueue.Piece look) => look.Mesh is not null
        ? look.Texture == 0 ? _solid : _textured
        : look.Masking != SpriteMasking.No ? _masked : look.Texture == 0 ? _dots : _sprites;

    private void SetMask(in DrawQueue.Piece look)
    {
        if (look.Mask?.Sprite is not { } sprite)
            return;
        // From the world onto the mask's picture.
        var size = look.Mask.Size;
        Matrix4x4.Invert(look.Mask.Transform.ToWorld, out var toMask);
        var area = sprite.Area;
        var (width, height) = ((float)sprite.Texture.Width, (float)sprite.Texture.Height);
        _masked.Set("isOutside", look.Masking == SpriteMasking.Outside ? 1 : 0);
        _masked.Set("toMask", toMask * Matrix4x4.CreateScale(1 / size.X, 1 / size.Y, 1) * Matrix4x4.CreateTranslation(sprite.Pivot.X, sprite.Pivot.Y, 0));
        _masked.Set("maskArea", new Vector4(area.Left / width, area.Bottom / height, area.Right / width, area.Top / height));
        _masked.SetTexture("mask", 1, _textures.Of(sprite.Texture));
    }

    /// <summary>Fills what nothing solid stands before.</summary>
    private void DrawSky(in View view, in Light light)
    {
        _sky.Use();
        _sky.Set("forward", view.Forward);
        _sky.Set("right", view.Right * view.Opening.X);
        _sky.Set("up", view.Up * view.Opening.Y);
        _sky.Set("horizon", light.Sky);
        _sky.Set("zenith", light.Zenith);
        _sky.Set("sunDirection", light.Direction);
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableVertexArray(_nothing);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
    }

    private static void SetSolidState()
    {
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
        // Front faces run clockwise here; what OpenGL calls the front is our back.
        Rlgl.SetCullFace(0);
    }

    private static void SetClearState()
    {
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
    }

    private static void ClearDepth()
    {
        Rlgl.EnableDepthMask();
        Rlgl.ColorMask(false, false, false, false);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }
}
