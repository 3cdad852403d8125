/*
 * Holds an ability with its delay and cooldown, and hides the timings that do not apply.
 * Subclasses state through HasDelay and HasCooldown what their slot supports; the getters combine
 * this with whether Config is set. The setters store values unchecked, so a hidden value shows
 * once its conditions hold.
 */
namespace Vortane.Core.Battle;

/// <inheritdoc cref="IReadOnlyUnitImpactData"/>
public abstract class UnitImpactData : IReadOnlyUnitImpactData, ICloneable<UnitImpactData>
{
    [Authored] private DelayType _delayVariant;
    [Authored] private float _delay;
    [Authored] private float _cooldown;

    public enum DelayType
    {
        None = 0,
        Value = 1,
        UntilActionEnd = 2,
    }

    /// <summary>Whether this kind of slot supports a delay.</summary>
    public abstract bool HasDelay { get; }

    /// <inheritdoc cref="HasDelay"/>
    public abstract bool HasCooldown { get; }

    [field: Authored] public ImpactConfig? Config { get; set; }

    public DelayType DelayVariant
    {
        get => HasDelay ? _delayVariant : DelayType.None;
        set => _delayVariant = value;
    }

    public TimeSpan Delay
    {
        // With 1.5 stored, the variant Value gives 1.5 seconds, while None and UntilActionEnd give
        // zero.
        get => UseDelay ? _delay.ToTimeSpan() : TimeSpan.Zero;
        set => _delay = (float)value.TotalSeconds;
    }

    public TimeSpan Cooldown
    {
        get => UseCooldown ? _cooldown.ToTimeSpan() : TimeSpan.Zero;
        set => _cooldown = (float)value.TotalSeconds;
    }

    public bool UseDelayVariant => HasDelay && Config is not null;

    public bool UseDelay => _delayVariant == DelayType.Value && UseDelayVariant;

    public bool UseCooldown => HasCooldown && Config is not null;

    /// <summary>Copies the content of another slot.</summary>
    public void CopyFrom(IReadOnlyUnitImpactData other) =>
        (Config, Delay, Cooldown, DelayVariant) = (other.Config, other.Delay, other.Cooldown, other.DelayVariant);

    public abstract UnitImpactData Clone();

    /// <summary>
    /// Reads through the getters, so a hidden timing reaches the copy as zero. The ability config
    /// itself is shared, not cloned.
    /// </summary>
    protected T CopyTo<T>(T copy) where T : UnitImpactData
    {
        copy.CopyFrom(this);
        return copy;
    }
}
