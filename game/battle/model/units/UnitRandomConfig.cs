namespace Vortane.Core.Battle;

/// <summary>Random numbers that are the same on every side: a shuffled table, read by the battle's ticks.</summary>
public sealed class UnitRandomConfig : Asset, INormalised
{
    [Authored] private List<int> _data = [];

    [field: Authored] public int Max { get; init; }

    public int Get(int tick) => _data[tick % Max];

    /// <summary>Shuffles the table. The seed is fixed, so that every peer gets the same table.</summary>
    public void Generate()
    {
        _data.Clear();
        if (Max < 2)
            throw new InvalidOperationException($"{nameof(Max)} = {Max}; increase this parameter");
        _data.AddRange(Enumerable.Range(0, Max));
        var random = new RandomSource(Max);
        for (var pass = 0; pass < 5; pass++)
        {
            for (var i = 0; i < Max; i++)
            {
                var taken = _data[i];
                _data.RemoveAt(i);
                _data.Insert(random.Range(0, Max - 1), taken);
            }
        }
    }

    void INormalised.Normalise(string address)
    {
        if (_data.Count != Max || Max < 2)
            Generate();
    }
}
