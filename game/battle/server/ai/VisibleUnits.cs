namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>
/// Whom a unit knows about, friends and foes, dead ones too. Who looks through all of them moves the group's sight on,
/// so that it costs nothing while nobody asks.
/// </summary>
public readonly struct VisibleUnits(UnitAIGroupVision group, Dictionary<UnitNetwork, float> sightings)
{
    public Enumerator GetEnumerator() => new(group, sightings);

    public struct Enumerator(UnitAIGroupVision group, Dictionary<UnitNetwork, float> sightings)
    {
        private Dictionary<UnitNetwork, float>.Enumerator _sightings = sightings.GetEnumerator();

        public readonly UnitNetwork Current => _sightings.Current.Key;

        public bool MoveNext()
        {
            while (_sightings.MoveNext())
            {
                if (Current.Exists())
                    return true;
            }

            group.MoveOn();
            return false;
        }
    }
}
