using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Draws the scene of a world: equal meshes together as instances, shadows of the sun first, then what is solid,
/// then what lies on the ground, then whatever lets light through, far to near.
/// </summary>
internal sealed unsafe class SceneRenderer : IDisposable
{
    private readonly ConditionalWeakTable<Mesh, GpuMesh> _meshes = [];
    private readonly List<GpuMesh> _allMeshes = [];
    private readonly ShaderProgram _solid = new("solid.vert", "solid.frag");
    private readonly ShaderProgram _depth = new("solid.vert", "shadow.frag");
    private readonly Textures _textures = new();
    private readonly SpriteBatch _sprites;
    private readonly ShadowMap _shadows;
    private readonly Quality _quality;
    private readonly uint _instanceBuffer;
    private Instance[] _instances = new Instance[4096];
    private Item[] _items = new Item[1024];
    private int _count;

    public SceneRenderer(Quality quality)
    {
        _quality = quality;
        _shadows = new ShadowMap(quality.ShadowSize);
        _sprites = new SpriteBatch(_textures);
        _instanceBuffer = Rlgl.LoadVertexBuffer(null, _instances.Length * sizeof(Instance), true);
    }

    public void Draw(World world, int width, int height)
    {
        var sun = world.Visuals.Sun;
        var sky = sun?.Sky ?? new Color(0.55f, 0.70f, 0.88f);
        Rlgl.ClearColor((byte)(sky.R * 255), (byte)(sky.G * 255), (byte)(sky.B * 255), 255);
        Rlgl.ClearScreenBuffers();
        foreach (var camera in world.Cameras.All)
        {
            if (camera.Layers.Bits != 0)
                Draw(world, camera, sun, width, height);
        }
    }

    private void Draw(World world, Camera camera, Sun? sun, int width, int height)
    {
        Collect(world, camera);
        Upload();
        var direction = sun is null ? Vector3.Normalize(new(0.4f, -0.8f, 0.5f)) : sun.Direction;
        var eye = camera.Transform.Position;

        // The shadows that matter lie where the camera looks at the ground.
        var forward = camera.Transform.Forward;
        var reach = forward.Y < -0.1f ? Math.Min(eye.Y / -forward.Y, 40) : 20;
        var shadow = _shadows.Look(direction, eye + forward * reach, Math.Clamp(reach * 1.3f, 12, 45));

        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
        // Front faces run clockwise here; what OpenGL calls the front is our back.
        Rlgl.SetCullFace(0);
        _shadows.Begin();
        _depth.Use();
        _depth.Set("viewProjection", shadow);
        DrawRuns(Pass.Shadow, null);
        ShadowMap.End();
        Rlgl.Viewport(0, 0, width, height);

        var viewProjection = camera.View * camera.Projection * Clip.ToOpenGl;
        _solid.Use();
        _solid.Set("viewProjection", viewProjection);
        _solid.Set("shadowProjection", shadow);
        _solid.Set("sunDirection", direction);
        _solid.Set("sunColor", Rgb(sun?.Color ?? new Color(1, 0.96f, 0.88f)));
        _solid.Set("ambient", Rgb(sun?.Ambient ?? new Color(0.42f, 0.47f, 0.58f)));
        _solid.Set("sky", Rgb(sun?.Sky ?? new Color(0.55f, 0.70f, 0.88f)));
        _solid.Set("fog", new Vector2(sun?.FogStart ?? 60, sun?.FogEnd ?? 140));
        _solid.Set("eye", eye);
        _solid.Set("shadowStep", 1f / _shadows.Size);
        _solid.Set("softness", (float)_quality.ShadowSoftness);
        _solid.SetTexture("shadowMap", 1, _shadows.Texture);
        DrawRuns(Pass.Solid, _solid);
        Rlgl.EnableColorBlend();
        Rlgl.DisableDepthMask();
        DrawRuns(Pass.Ground, _solid);
        DrawRuns(Pass.Clear, _solid);
        Rlgl.DisableBackfaceCulling();
        _sprites.Draw(world, camera, viewProjection);
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableDepthMask();
        Rlgl.DisableDepthTest();
        Rlgl.DisableShader();
        Rlgl.ActiveTextureSlot(0);
    }

    private void Collect(World world, Camera camera)
    {
        _count = 0;
        var eye = camera.Transform.Position;
        foreach (var renderer in world.Visuals.Renderers)
        {
            if (!camera.Layers.Contains(renderer.SceneObject.Layer))
                continue;
            switch (renderer)
            {
                case MeshRenderer { SharedMesh: { } mesh } drawn:
                    Add(mesh, drawn, drawn.Transform, drawn.CastsShadow, eye);
                    break;
                case BodyRenderer body:
                    foreach (var part in body.Parts)
                        Add(part.Mesh, body, part.Bone, true, eye);
                    break;
            }
        }

        _items.AsSpan(0, _count).Sort(static (a, b) => a.Key.CompareTo(b.Key));
    }

    private void Add(Mesh mesh, Renderer renderer, Transform at, bool castsShadow, Vector3 eye)
    {
        var materials = renderer.SharedMaterials;
        var gpu = _meshes.GetValue(mesh, _ =>
        {
            var made = new GpuMesh(_instanceBuffer);
            _allMeshes.Add(made);
            return made;
        });
        gpu.Update(mesh);
        var place = at.ToWorld;
        for (var i = 0; i < Math.Max(materials.Count, 1); i++)
        {
            var material = i < materials.Count ? materials[i] : null;
            if (_count == _items.Length)
                Array.Resize(ref _items, _count * 2);
            var kind = material?.Kind ?? MaterialKind.Lit;
            var pass = kind switch
            {
                MaterialKind.Ground => Pass.Ground,
                MaterialKind.Transparent or MaterialKind.Glow => Pass.Clear,
                _ when material is { Alpha: < 0.996f } || i > 0 => Pass.Clear,
                _ => Pass.Solid,
            };
            var color = material?.Color ?? Color.White;
            ref var item = ref _items[_count++];
            item = new Item
            {
                Mesh = gpu,
                Kind = kind,
                Pass = pass,
                CastsShadow = castsShadow && pass == Pass.Solid,
                Texture = _textures.Of(material?.Texture),
                Instance = new Instance(place, new Vector4(color.R, color.G, color.B, color.A), material?.Glow ?? 0, material?.GetOffset() ?? default),
            };
            // Solid things stand together by mesh; the others from far to near, those on the ground by their order first.
            var depth = (ulong)(uint)~BitConverter.SingleToInt32Bits(Vector3.DistanceSquared(eye, at.Position));
            item.Key = (ulong)pass << 62 | (pass == Pass.Solid
                ? (ulong)(uint)RuntimeHelpers.GetHashCode(gpu) << 20 | (ulong)kind << 16 | item.Texture & 0xFFFF
                : (ulong)(pass == Pass.Ground ? renderer.SortingOrder + 32768 & 0xFFFF : 0) << 32 | depth);
        }
    }

    private void Upload()
    {
        if (_count > _instances.Length)
            _instances = new Instance[_items.Length];
        for (var i = 0; i < _count; i++)
            _instances[i] = _items[i].Instance;
        fixed (Instance* instances = _instances)
            Rlgl.UpdateVertexBuffer(_instanceBuffer, instances, _count * sizeof(Instance), 0);
    }

    /// <summary>Draws each run of equal meshes and materials at once.</summary>
    private void DrawRuns(Pass pass, ShaderProgram? shader)
    {
        var wanted = pass == Pass.Shadow ? Pass.Solid : pass;
        for (int i = 0, next; i < _count; i = next)
        {
            ref var first = ref _items[i];
            for (next = i + 1; next < _count && IsSameRun(first, _items[next]); next++)
            {
            }

            if (first.Pass != wanted || pass == Pass.Shadow && !first.CastsShadow)
                continue;
            if (shader is not null)
            {
                shader.Set("isLit", first.Kind is MaterialKind.Lit or MaterialKind.Transparent or MaterialKind.Ground ? 1 : 0);
                shader.SetTexture("picture", 0, first.Texture);
                if (pass == Pass.Clear)
                    Rlgl.SetBlendMode(first.Kind == MaterialKind.Glow ? BlendMode.Additive : BlendMode.Alpha);
            }

            first.Mesh.Draw(i, next - i);
        }
    }

    private static bool IsSameRun(in Item a, in Item b) =>
        a.Mesh == b.Mesh && a.Kind == b.Kind && a.Texture == b.Texture && a.Pass == b.Pass && a.CastsShadow == b.CastsShadow;

    private static Vector3 Rgb(Color color) => new(color.R, color.G, color.B);

    public void Dispose()
    {
        foreach (var mesh in _allMeshes)
            mesh.Dispose();
        _solid.Dispose();
        _depth.Dispose();
        _textures.Dispose();
        _sprites.Dispose();
        _shadows.Dispose();
        Rlgl.UnloadVertexBuffer(_instanceBuffer);
    }

    private enum Pass : byte
    {
        Solid,
        Ground,
        Clear,
        Shadow,
    }

    private struct Item
    {
        public ulong Key;
        public GpuMesh Mesh;
        public Instance Instance;
        public uint Texture;
        public MaterialKind Kind;
        public Pass Pass;
        public bool CastsShadow;
    }
}
