namespace Vortane.Core.Services;

public interface IHealingService
{
    event Action<HealEventData>? Healed;

    /// <summary>On the server. Ignores a unit with full health.</summary>
    void Heal(IHealingSource source, IHealingCaster caster, IHealingReceiver receiver);
}
