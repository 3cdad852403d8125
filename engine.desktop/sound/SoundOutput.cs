namespace Engine.Desktop;

/// <summary>Plays a world's sounds as they are heard from the main camera.</summary>
internal sealed class SoundOutput(World world, ISoundCard card) : IDisposable
{
    /// <summary>
    /// The distance from the camera to the listener. The listener is where the player looks, so that sounds to the left
    /// of that point are heard on the left.
    /// </summary>
    private const float Ahead = 16;

    /// <summary>In units. Sounds that are nearer have their full volume; at twice this distance, it is half of that.</summary>
    private const float Near = 6;

    /// <summary>The part of a sound at the far left or right that the other ear doesn't hear.</summary>
    private const float Width = 0.8f;

    /// <summary>The volume of sounds in the scene. It is low, because many of them can play at once.</summary>
    private const float Room = 0.32f;

    /// <summary>
    /// In seconds. If several sources start the same sound within this time, only one is played, because together they
    /// would only be louder.
    /// </summary>
    private const double Together = 0.05;

    private readonly Dictionary<SoundSource, Part> _parts = [];
    private readonly List<SoundSource> _gone = [];
    private readonly Dictionary<SoundClip, double> _lastStarts = [];
    private int _frame;

    public void Update()
    {
        if (!card.Update())
        {
            Forget();
            return;
        }

        _frame++;
        foreach (var source in world.Mixer.Sources.Items)
        {
            if (source.Starts > 0)
                Follow(source);
        }

        foreach (var (source, part) in _parts)
        {
            if (part.SeenIn != _frame)
                _gone.Add(source);
        }

        foreach (var source in _gone)
        {
            _parts.Remove(source, out var part);
            part!.Voice?.Dispose();
        }

        _gone.Clear();
    }

    public void Dispose() => Forget();

    private void Forget()
    {
        foreach (var part in _parts.Values)
            part.Voice?.Dispose();
        _parts.Clear();
    }

    private void Follow(SoundSource source)
    {
        if (!_parts.TryGetValue(source, out var part))
            _parts.Add(source, part = new Part());
        part.SeenIn = _frame;
        if (part.Starts != source.Starts && source is { IsPlaying: true, Clip: { } clip })
        {
            part.Starts = source.Starts;
            part.IsHeard = !source.Spatial || source.Loop || IsFirst(clip);
            if (part.IsHeard)
                Start(part, clip, source.Loop);
        }

        if (!part.IsOn)
            return;
        // It ends by itself, later than its source: it only started at the end of a frame, which may have been a long one.
        part.IsOn = source.IsPlaying;
        // If another source plays the sound instead of this one, the previous sound of this one ends at its old position.
        if (part.IsHeard)
            part.Place = source.Transform.Position;
        var (gain, side) = source.Spatial ? GainAndSide(part.Place) : (1, 0);
        part.Voice!.Update(source.Volume * world.Mixer.Gain(source.Group) * gain, side, source.Loop);
    }

    private void Start(Part part, SoundClip clip, bool loops)
    {
        if (part.Clip != clip)
        {
            part.Voice?.Dispose();
            (part.Clip, part.Voice) = (clip, card.NewVoice(clip, loops));
        }

        part.IsOn = true;
        part.Voice!.Play();
    }

    private (float Gain, float Side) GainAndSide(Vector3 place)
    {
        if (world.Cameras.Main is not { } camera)
            return (Room, 0);
        var way = place - (camera.Transform.Position + camera.Transform.Forward * Ahead);
        var aside = Vector3.Dot(way, camera.Transform.Right);
        return (Room * Near / MathF.Max(way.Length(), Near), aside / (MathF.Abs(aside) + 1.5f) * Width);
    }

    private bool IsFirst(SoundClip clip)
    {
        var now = world.Clock.RealNow;
        if (_lastStarts.TryGetValue(clip, out var last) && now - last < Together)
            return false;
        _lastStarts[clip] = now;
        return true;
    }

    /// <summary>The state of a source on the sound card.</summary>
    private sealed class Part
    {
        public SoundClip? Clip;
        public IVoice? Voice;
        public Vector3 Place;
        public bool IsOn, IsHeard;

        /// <summary>The value of <see cref="SoundSource.Starts"/> when it was last started.</summary>
        public int Starts;

        /// <summary>The last frame in which its source was there.</summary>
        public int SeenIn;
    }
}
