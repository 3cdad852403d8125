using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A buffer on the graphics card that is written anew in every frame and grows as it has to.</summary>
internal sealed unsafe class VertexStream<T> : IDisposable where T : unmanaged
{
    private int _room;

    public uint Id { get; private set; }

    public void Write(ReadOnlySpan<T> items)
    {
        if (items.IsEmpty)
            return;
        if (_room < items.Length)
        {
            Dispose();
            _room = Math.Max(items.Length * 2, 256);
            Id = Rlgl.LoadVertexBuffer(null, _room * sizeof(T), true);
        }

        fixed (T* data = items)
            Rlgl.UpdateVertexBuffer(Id, data, items.Length * sizeof(T), 0);
    }

    public void Dispose()
    {
        if (Id != 0)
            Rlgl.UnloadVertexBuffer(Id);
        Id = 0;
    }
}
