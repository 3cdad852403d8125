using System.Collections.Concurrent;

namespace Engine.Desktop;

/// <summary>
/// Decodes the pictures of a content on another thread as soon as they are read: otherwise a screen that opens would
/// have to wait for them. Only a few are kept decoded, because they take much memory.
/// </summary>
internal sealed class PicturesAhead : IDisposable
{
    private const int MostWaiting = 8;

    private static readonly Lazy<(uint[], int)> Taken = new(([], 0));

    private readonly Content _content;
    private readonly ConcurrentDictionary<Texture, Lazy<(uint[] Pixels, int Levels)>> _decoded = [];
    private readonly ConcurrentQueue<Texture> _waiting = [];
    private readonly SemaphoreSlim _room = new(MostWaiting);
    private readonly AutoResetEvent _hasMore = new(true);
    private volatile bool _hasEnded;

    public PicturesAhead(Content content)
    {
        _content = content;
        content.Loaded += OnLoaded;
        new Thread(Run) { Name = "Pictures", IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();
    }

    /// <summary>Finds a picture that has been decoded, but not uploaded yet.</summary>
    public bool TryNext([MaybeNullWhen(false)] out Texture texture)
    {
        if (!_waiting.TryDequeue(out texture))
            return false;
        _room.Release();
        return true;
    }

    /// <summary>The pixels of a picture, decoded now if need be.</summary>
    public (uint[] Pixels, int Levels) Take(Texture texture)
    {
        var picture = _decoded.GetOrAdd(texture, Begin).Value;
        // Only the pixels are dropped. The entry stays, so that the picture isn't decoded again.
        _decoded[texture] = Taken;
        return picture;
    }

    public void Dispose()
    {
        _content.Loaded -= OnLoaded;
        _hasEnded = true;
        _hasMore.Set();
        _room.Release();
    }

    private static Lazy<(uint[] Pixels, int Levels)> Begin(Texture texture) => new(() => TexturePixels.Decode(texture));

    private void OnLoaded() => _hasMore.Set();

    private void Run()
    {
        while (!_hasEnded)
        {
            _hasMore.WaitOne();
            // The largest first: a frame would wait longest for them.
            foreach (var texture in _content.InMemory<Texture>().OrderByDescending(texture => texture.Width * texture.Height))
            {
                if (_decoded.ContainsKey(texture))
                    continue;
                _room.Wait();
                if (_hasEnded)
                    return;
                _ = _decoded.GetOrAdd(texture, Begin).Value;
                _waiting.Enqueue(texture);
            }
        }
    }
}
