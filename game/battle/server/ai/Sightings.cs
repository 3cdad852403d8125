namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>Until when one unit knows of each other unit, by that unit's index in the group; 0 if it knows nothing of it.</summary>
public sealed class Sightings
{
    private float[] _until = [];

    internal int Count => _until.Length;

    internal float this[int place]
    {
        get => place < _until.Length ? _until[place] : 0;
        set
        {
            if (place >= _until.Length)
                Array.Resize(ref _until, Math.Max(place + 1, _until.Length * 2));
            _until[place] = value;
        }
    }

    /// <summary>Takes over every sighting of a friend that is later than its own.</summary>
    internal void Learn(Sightings friend)
    {
        if (_until.Length < friend._until.Length)
            Array.Resize(ref _until, friend._until.Length);
        var (own, others) = (_until, friend._until);
        for (var i = 0; i < others.Length; i++)
        {
            if (others[i] > own[i])
                own[i] = others[i];
        }
    }

    internal void Forget(float now)
    {
        foreach (ref var until in _until.AsSpan())
        {
            if (until < now)
                until = 0;
        }
    }

    internal void Clear() => Array.Clear(_until);
}
