namespace Vortane.Core.Services;

public interface IHealingService
{
    event Action<HealEventData>? Healed;

    /// <summary>On the server. Who is at full health is left alone.</summary>
    void Heal(IHealingSource source, IHealingCaster caster, IHealingReceiver receiver);
}
