namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>
/// The units that a unit knows of, friends and foes, dead ones too. Enumerating them also updates the group's vision,
/// so that it costs nothing while it is not used.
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
