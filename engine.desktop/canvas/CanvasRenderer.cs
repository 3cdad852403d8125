using Raylib_cs;

namespace Engine.Desktop;

/// <summary>
/// Draws interfaces. All their rectangles and letters go to the graphics card in one buffer and, as long as they need
/// no other picture, in one call.
/// </summary>
internal sealed class CanvasRenderer : IDisposable
{
    private readonly ShaderProgram _shader = new("canvas.vert", "canvas.frag");
    private readonly ShaderProgram _turned = new("canvas.vert", "canvas.frag", "TURNED");
    private readonly GlyphAtlas _letters = new();

    /// <summary>
    /// Takes the place of a missing picture. Drivers compile a shader again when another kind of texture is in use, even if
    /// it isn't read, and the letters that were drawn last are of another kind.
    /// </summary>
    private readonly uint _noPicture = Textures.Upload([0, 0, 0, 0, 0], 2, 2, 2);

    private readonly Textures _textures;
    private readonly CanvasQuads _onScreen = new();
    private readonly CanvasQuads _inScene = new();
    private readonly List<Batch> _batches = [];
    private CanvasQuads _quads;
    private float[] _distances = new float[16];
    private int[] _order = new int[16];
    private int _batchStart;
    private uint _picture;
    private bool _isTurned;

    // The current canvas: its position in the scene, and the size of a unit in pixels.
    private Vector3 _planeOrigin, _planeRight, _planeUp;
    private float _pixels;

    public CanvasRenderer(Textures textures)
    {
        _textures = textures;
        _quads = _onScreen;
    }

    /// <summary>Draws the meshes, sprites and particles below a screen canvas.</summary>
    public delegate void DrawThings(ReadOnlySpan<Renderer> things, in DrawItem item);

    /// <summary>Everything on the screen, from the lowest to the topmost.</summary>
    public void DrawScreen(World world, DrawThings drawThings)
    {
        var size = world.Canvases.ScreenSize;
        (_planeOrigin, _planeRight, _planeUp, _pixels) = (Vector3.Zero, Vector3.UnitX, Vector3.UnitY, 1);
        var lists = world.Canvases.OnScreen;
        Fill(_onScreen, lists, null);
        var view = Matrix4x4.CreateOrthographicOffCenterLeftHanded(0, size.X, 0, size.Y, -1, 1) * ClipSpace.ToOpenGl;
        Rlgl.DisableDepthTest();
        foreach (var batch in _batches)
        {
            if (batch.List >= 0)
            {
                ref readonly var item = ref lists[batch.List].Items[batch.First];
                drawThings(lists[batch.List].Things.Slice(item.First, item.Count), item);
                Rlgl.DisableDepthTest();
                continue;
            }

            Draw(batch, view);
        }
    }

    /// <summary>Draws the canvases in the scene for a camera, the farthest first.</summary>
    public void DrawScene(World world, Camera camera, in Matrix4x4 viewProjection)
    {
        Fill(_inScene, world.Canvases.InScene, camera);
        Rlgl.EnableDepthTest();
        foreach (var batch in _batches)
            Draw(batch, viewProjection);
    }

    public void BeginFrame() => _letters.BeginFrame();

    /// <inheritdoc cref="SceneRenderer.DrawAhead"/>
    public void DrawAhead(uint picture)
    {
        _quads = _onScreen;
        _quads.Clear();
        _quads.Add();
        _quads.Upload();
        foreach (var texture in (ReadOnlySpan<uint>)[0, picture])
        {
            Draw(new Batch(0, 1, texture, IsTurned: false, -1), default);
            Draw(new Batch(0, 1, texture, IsTurned: true, -1), default);
        }
    }

    public void Dispose()
    {
        _shader.Dispose();
        _turned.Dispose();
        _letters.Dispose();
        Rlgl.UnloadTexture(_noPicture);
        _onScreen.Dispose();
        _inScene.Dispose();
    }

    private void Fill(CanvasQuads quads, ReadOnlySpan<CanvasDrawList> lists, Camera? camera)
    {
        _quads = quads;
        Sort(lists, camera);
        if (!TryFill(lists, camera))
        {
            // The letters of earlier screens have filled the atlas.
            _letters.Clear();
            TryFill(lists, camera);
        }

        _quads.Upload();
    }

    private bool TryFill(ReadOnlySpan<CanvasDrawList> lists, Camera? camera)
    {
        _quads.Clear();
        _batches.Clear();
        _batchStart = 0;
        _picture = 0;
        _isTurned = false;
        var hasRoom = true;
        for (var i = 0; i < lists.Length; i++)
        {
            var list = lists[_order[i]];
            if (camera is not null && !Place(list, camera))
                continue;
            var items = list.Items;
            for (var j = 0; j < items.Length; j++)
            {
                ref readonly var item = ref items[j];
                switch (item.Kind)
                {
                    case DrawKind.Box:
                        Need(0, item.Turn < 1);
                        AddArea(item, CanvasQuad.Box, default);
                        break;
                    case DrawKind.Picture when item.Texture is { } texture:
                        Need(_textures.Of(texture), item.Turn < 1);
                        AddArea(item, CanvasQuad.Picture, new Vector4(item.Source.Left, item.Source.Bottom, item.Source.Right, item.Source.Top));
                        break;
                    case DrawKind.Glyphs:
                        Need(0, false);
                        hasRoom &= AddLetters(item, list.Glyphs.Slice(item.First, item.Count));
                        break;
                    case DrawKind.Things:
                        EndBatch();
                        _batches.Add(new Batch(j, 1, 0, false, _order[i]));
                        break;
                }
            }
        }

        EndBatch();
        return hasRoom;
    }

    private void Sort(ReadOnlySpan<CanvasDrawList> lists, Camera? camera)
    {
        if (_order.Length < lists.Length)
            (_order, _distances) = (new int[lists.Length * 2], new float[lists.Length * 2]);
        for (var i = 0; i < lists.Length; i++)
        {
            _order[i] = i;
            _distances[i] = camera is null ? i : -Vector3.DistanceSquared(lists[i].ToWorld.Translation, camera.Transform.Position);
        }

        _distances.AsSpan(0, lists.Length).Sort(_order.AsSpan(0, lists.Length));
    }

    /// <summary>Determines the position of a canvas in the scene; false if the camera doesn't see it.</summary>
    private bool Place(CanvasDrawList list, Camera camera)
    {
        var canvas = list.Canvas;
        if (canvas.Camera is { } own && own != camera || !camera.Layers.Contains(canvas.SceneObject.Layer))
            return false;
        var place = list.ToWorld;
        _planeOrigin = place.Translation;
        _planeRight = new Vector3(place.M11, place.M12, place.M13);
        _planeUp = new Vector3(place.M21, place.M22, place.M23);
        var depth = camera.OrthographicSize > 0 ? 1 : Vector3.Dot(_planeOrigin - camera.Transform.Position, camera.Transform.Forward);
        if (depth < camera.Near)
            return false;
        var half = camera.OrthographicSize > 0 ? camera.OrthographicSize : MathF.Tan(camera.FieldOfView * MathF.PI / 360) * depth;
        _pixels = MathF.Max(_planeUp.Length() * camera.PixelHeight / (2 * half), 1e-6f);
        return true;
    }

    private void AddArea(in DrawItem item, float kind, Vector4 source)
    {
        // Adjacent parts of a picture must not have smooth edges, because the seams would be visible.
        var isPiece = kind == CanvasQuad.Picture && item.Radii == Vector4.Zero && item.Turn >= 1;
        ref var quad = ref Add(item);
        quad.Origin = item.Origin;
        quad.Right = item.Right;
        quad.Up = item.Up;
        quad.Size = new Vector2(item.Right.Length(), item.Up.Length());
        quad.Radii = item.Radii;
        quad.Stroke = item.Stroke;
        quad.Softness = isPiece ? -1 : item.Softness;
        quad.Turn = item.Turn;
        quad.Kind = kind;
        quad.Source = source;
        quad.Color = PackedColor.Of(item.Color);
        quad.ColorBelow = PackedColor.Of(item.ColorBelow);
        quad.StrokeColor = PackedColor.Of(item.StrokeColor);
        quad.Around = isPiece ? 0 : item.Softness + 1 / _pixels;
    }

    private bool AddLetters(in DrawItem item, ReadOnlySpan<DrawGlyph> letters)
    {
        var size = item.Size * _pixels;
        if (size < 1)
            return true;
        // In the scene, each distance would need letters of its own size, so the sizes are rounded.
        var wanted = _pixels == 1 ? size : MathF.Pow(2, MathF.Round(MathF.Log2(Math.Clamp(size, 8, 160)) * 5) / 5);
        var stretch = wanted / size;
        var set = _letters.Find(item.Face!, wanted, item.Stroke * _pixels * stretch, item.Softness * _pixels * stretch);
        var isExact = set.Size == GlyphAtlas.Rounded(size) && item.Right.Y == 0 && _pixels == 1;
        var scale = isExact ? 1 : item.Size / set.Size;
        var hasRoom = true;
        foreach (ref readonly var letter in letters)
        {
            var position = letter.Position;
            if (!_letters.TryFind(set, letter.Character, isExact ? position.X : 0, out var glyph))
            {
                hasRoom = false;
                continue;
            }

            if (glyph.Size.X == 0)
                continue;
            // A letter in its own size stands on whole pixels; its part of one is in the picture.
            // Drawn larger or smaller its edge runs out into the free pixels around it.
            if (isExact)
                position.X = MathF.Floor(position.X);
            else
                glyph = glyph.WithEdge();
            ref var quad = ref Add(item);
            quad.Origin = position + (item.Right * glyph.Offset.X + item.Up * glyph.Offset.Y) * scale;
            quad.Size = glyph.Size * scale;
            quad.Right = item.Right * quad.Size.X;
            quad.Up = item.Up * quad.Size.Y;
            quad.Turn = 1;
            quad.Kind = CanvasQuad.Letter;
            quad.Source = new Vector4(glyph.Place, glyph.Place.X + glyph.Size.X, glyph.Place.Y + glyph.Size.Y) / GlyphAtlas.Size;
            quad.Color = PackedColor.Of(letter.Color);
        }

        return hasRoom;
    }

    private ref CanvasQuad Add(in DrawItem item)
    {
        ref var quad = ref _quads.Add();
        quad.Clip = new Vector4(item.Clip.Left, item.Clip.Bottom, item.Clip.Right, item.Clip.Top);
        quad.PlaneOrigin = _planeOrigin;
        quad.PlaneRight = _planeRight;
        quad.PlaneUp = _planeUp;
        return ref quad;
    }

    /// <summary>Starts a new batch if the next quads can't be drawn with the present one: with another picture, or turned.</summary>
    private void Need(uint picture, bool isTurned)
    {
        if (_picture != 0 && picture != 0 && _picture != picture || _isTurned != isTurned)
            EndBatch();
        if (picture != 0)
            _picture = picture;
        _isTurned = isTurned;
    }

    private void EndBatch()
    {
        if (_quads.Count > _batchStart)
            _batches.Add(new Batch(_batchStart, _quads.Count - _batchStart, _picture, _isTurned, -1));
        _batchStart = _quads.Count;
        _picture = 0;
    }

    private void Draw(in Batch batch, in Matrix4x4 viewProjection)
    {
        Rlgl.DisableDepthMask();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        var shader = batch.IsTurned ? _turned : _shader;
        shader.Use();
        shader.Set("viewProjection", viewProjection);
        shader.SetTexture("letters", TextureSlot.Letters, _letters.Texture);
        shader.SetTexture("picture", TextureSlot.Picture, batch.Picture != 0 ? batch.Picture : _noPicture);
        _quads.Draw(batch.First, batch.Count);
    }

    /// <summary>Quads that are drawn in one call; with a <paramref name="List"/>, one of its items that holds things of the scene.</summary>
    private readonly record struct Batch(int First, int Count, uint Picture, bool IsTurned, int List);
}
