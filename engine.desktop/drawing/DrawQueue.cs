using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Everything that a view shows, in the order of drawing: first solid meshes, with equal ones together; then shapes on
/// the ground and transparent objects, in their sorting order and from far to near. Similar neighbours are drawn in a
/// single call.
/// </summary>
internal sealed class DrawQueue : IDisposable
{
    private readonly ConditionalWeakTable<Mesh, GpuMesh> _meshes = [];
    private readonly List<GpuMesh> _allMeshes = [];
    private readonly QuadBuffer _quadBuffer = new();
    private readonly List<Run> _runs = [];
    private readonly VertexStream<Instance> _instanceBuffer = new();
    private int _meshesMade, _lastChecked;

    private Piece[] _pieces = new Piece[1024];
    private ulong[] _keys = new ulong[1024];
    private int[] _order = new int[1024];
    private int _count;
    private Instance[] _instances = new Instance[1024], _sortedInstances = new Instance[1024];
    private Quad[] _quads = new Quad[512], _sortedQuads = new Quad[512];
    private int _instanceCount, _quadCount;

    public enum Pass : byte
    {
        Solid,

        /// <summary>Lies on the ground, below everything that stands or flies.</summary>
        Ground,
        Clear,

        /// <summary>Everything behind it is visible, except for other parts of itself.</summary>
        Veil,
    }

    public ReadOnlySpan<Run> Runs => CollectionsMarshal.AsSpan(_runs);

    public void Clear()
    {
        // A reference to an old mask would keep its whole scene in memory.
        Array.Clear(_pieces, 0, _count);
        _runs.Clear();
        _count = _instanceCount = _quadCount = 0;
        FreeNextOrphan();
    }

    /// <param name="order">The sorting order. Solid meshes ignore it.</param>
    /// <param name="distance">Any value that grows with the distance from the camera.</param>
    public void Add(Mesh mesh, in Instance instance, uint texture, Pass pass, bool castsShadow, int order, float distance)
    {
        var gpu = OnCard(mesh);
        if (_instanceCount == _instances.Length)
            Array.Resize(ref _instances, _instanceCount * 2);
        _instances[_instanceCount] = instance;
        var key = pass == Pass.Solid
            ? (castsShadow ? 0 : 1ul << 60) | (ulong)gpu.Number << 32 | texture
            : Key(pass, order, distance);
        Add(new Piece(gpu, texture, _instanceCount++, pass, castsShadow, null, SpriteMasking.No), key);
    }

    public void Add(in Quad quad, uint texture, Pass pass, int order, float distance, SpriteMask? mask = null, SpriteMasking masking = SpriteMasking.No)
    {
        if (_quadCount == _quads.Length)
            Array.Resize(ref _quads, _quadCount * 2);
        _quads[_quadCount] = quad;
        Add(new Piece(null, texture, _quadCount++, pass, false, mask, masking), Key(pass, order, distance));
    }

    /// <summary>Sorts and uploads what has been added.</summary>
    public void Finish()
    {
        _keys.AsSpan(0, _count).Sort(_order.AsSpan(0, _count));
        if (_sortedInstances.Length < _instances.Length)
            _sortedInstances = new Instance[_instances.Length];
        if (_sortedQuads.Length < _quads.Length)
            _sortedQuads = new Quad[_quads.Length];
        int instances = 0, quads = 0;
        for (var i = 0; i < _count;)
        {
            ref readonly var first = ref _pieces[_order[i]];
            var start = first.Mesh is null ? quads : instances;
            var from = i;
            do
            {
                var index = _pieces[_order[i++]].Index;
                if (first.Mesh is null)
                    _sortedQuads[quads++] = _quads[index];
                else
                    _sortedInstances[instances++] = _instances[index];
            }
            while (i < _count && first.LooksLike(_pieces[_order[i]]));

            _runs.Add(new Run(first, start, i - from));
        }

        _instanceBuffer.Write(_sortedInstances.AsSpan(0, instances));
        _quadBuffer.Upload(_sortedQuads.AsSpan(0, quads));
    }

    public void Draw(in Run run)
    {
        if (run.Look.Mesh is { } mesh)
            mesh.Draw(_instanceBuffer.Id, run.First, run.Count);
        else
            _quadBuffer.Draw(run.First, run.Count);
    }

    public void Dispose()
    {
        foreach (var mesh in _allMeshes)
            mesh.Dispose();
        _quadBuffer.Dispose();
        _instanceBuffer.Dispose();
    }

    /// <summary>By order first, then from far to near.</summary>
    private static ulong Key(Pass pass, int order, float distance) =>
        (ulong)pass << 61 | (ulong)(Math.Clamp(order, short.MinValue, short.MaxValue) - short.MinValue) << 32 | (uint)~BitConverter.SingleToInt32Bits(distance);

    private void Add(in Piece piece, ulong key)
    {
        if (_count == _pieces.Length)
        {
            Array.Resize(ref _pieces, _count * 2);
            Array.Resize(ref _keys, _count * 2);
            Array.Resize(ref _order, _count * 2);
        }

        _pieces[_count] = piece;
        _keys[_count] = key;
        _order[_count] = _count++;
    }

    /// <summary>Checks one mesh at each call, so that unused ones are removed from the card over time.</summary>
    private void FreeNextOrphan()
    {
        if (_allMeshes.Count == 0)
            return;
        _lastChecked = (_lastChecked + 1) % _allMeshes.Count;
        if (!_allMeshes[_lastChecked].IsOrphaned)
            return;
        _allMeshes[_lastChecked].Dispose();
        _allMeshes[_lastChecked] = _allMeshes[^1];
        _allMeshes.RemoveAt(_allMeshes.Count - 1);
    }

    private GpuMesh OnCard(Mesh mesh)
    {
        if (!_meshes.TryGetValue(mesh, out var gpu))
        {
            gpu = new GpuMesh(mesh, _meshesMade++);
            _allMeshes.Add(gpu);
            _meshes.Add(mesh, gpu);
        }

        gpu.Update(mesh);
        return gpu;
    }

    /// <summary>One thing to draw: a mesh, or a quad where there is none.</summary>
    /// <param name="Index">Of its instance or quad, as they were added.</param>
    public readonly record struct Piece(GpuMesh? Mesh, uint Texture, int Index, Pass Pass, bool CastsShadow, SpriteMask? Mask, SpriteMasking Masking)
    {
        public bool LooksLike(in Piece other) => Mesh == other.Mesh && Texture == other.Texture && Pass == other.Pass
            && CastsShadow == other.CastsShadow && Mask == other.Mask && Masking == other.Masking;
    }

    public readonly record struct Run(Piece Look, int First, int Count);
}
