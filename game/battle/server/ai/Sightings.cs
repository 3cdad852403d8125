namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>Until when a unit knows of each other one, by the places that these have in its group; 0 of whom it knows nothing.</summary>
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

    /// <summary>Takes over what another one has seen later.</summary>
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
