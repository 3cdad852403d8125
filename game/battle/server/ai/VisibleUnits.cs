namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>
/// Whom a unit knows about, friends and foes, dead ones too. Who looks through all of them moves the group's sight on,
/// so that it costs nothing while nobody asks.
/// </summary>
public readonly struct VisibleUnits(UnitAIGroupVision group, List<UnitNetwork?> units, Sightings sightings)
{
    public Enumerator GetEnumerator() => new(group, units, sightings);

    public struct Enumerator(UnitAIGroupVision group, List<UnitNetwork?> units, Sightings sightings)
    {
        private int _place = -1;

        public readonly UnitNetwork Current => units[_place]!;

        public bool MoveNext()
        {
            while (++_place < sightings.Count)
            {
                if (sightings[_place] > 0 && units[_place].Exists())
                    return true;
            }

            group.MoveOn();
            return false;
        }
    }
}
