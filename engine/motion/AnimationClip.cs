namespace Engine;

/// <summary>An animation: tracks that change values of the objects below the player over time, and events.</summary>
public sealed class AnimationClip : Asset
{
    [Authored] private float _length = 1;
    [Authored] private bool _loop;
    [Authored] private Track[] _tracks = [];
    [Authored] private Event[] _events = [];

    public float Length => _length;

    public bool Loop => _loop;

    public IReadOnlyList<Track> Tracks => _tracks;

    public IReadOnlyList<Event> Events => _events;

    /// <summary>
    /// The position in the clip after playing for some seconds. A looping clip starts again, others stay at their end.
    /// </summary>
    internal float PlaceAt(double seconds) => (float)(_loop && _length > 0 ? seconds % _length : Math.Min(seconds, _length));

    public sealed class Track
    {
        /// <summary>The path of the object below the player, such as "Body/Arm"; empty for the player's own.</summary>
        [Authored] private string _path = "";

        [Authored] private ClipProperty _property;
        [Authored] private float[] _times = [];
        [Authored] private Vector3[] _values = [];

        /// <summary>Whether each value stays the same until the next key, without interpolation.</summary>
        [Authored] private bool _stepped;

        /// <summary>Whether the movement is uniform. Otherwise it slows down at each key, as limbs do.</summary>
        [Authored] private bool _even;

        public string Path => _path;

        public ClipProperty Property => _property;

        public Vector3 At(float time)
        {
            var count = Math.Min(_times.Length, _values.Length);
            if (count == 0)
                return Vector3.Zero;
            if (time <= _times[0])
                return _values[0];
            for (var i = 1; i < count; i++)
            {
                if (time >= _times[i])
                    continue;
                if (_stepped)
                    return _values[i - 1];
                // Smooth interpolation between two keys, so that limbs swing naturally.
                var t = (time - _times[i - 1]) / (_times[i] - _times[i - 1]);
                return Vector3.Lerp(_values[i - 1], _values[i], _even ? t : t * t * (3 - 2 * t));
            }

            return _values[count - 1];
        }
    }

    public sealed class Event
    {
        [Authored] private float _time;
        [Authored] private string _call = "";
        [Authored] private string? _text;

        public float Time => _time;
        public string Call => _call;
        public string? Text => _text;
    }
}
