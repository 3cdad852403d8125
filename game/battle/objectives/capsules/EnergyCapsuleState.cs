/*
 * Holds a capsule's energy and collector as synchronised values, which the setters write only if
 * CheckServer passes. A new collector raises Collected, which starts the capsule's own collection
 * steps.
 */
namespace Vortane.Core;

/// <inheritdoc cref="IEditableEnergyCapsuleState"/>
public sealed class EnergyCapsuleState : NetComponent, IEditableEnergyCapsuleState
{
    private readonly SyncVar<float> _energy = new();
    private readonly SyncVar<uint> _collectorId;

    /// <summary>
    /// Created here because a field initialiser can't refer to an instance method.
    /// </summary>
    public EnergyCapsuleState() => _collectorId = new(OnCollectorIdChanged);

    public event Action? Collected;

    public float Energy
    {
        get => _energy.Value;
        set
        {
            if (CheckServer())
                _energy.Value = value;
        }
    }

    public uint CollectorId
    {
        get => _collectorId.Value;
        set
        {
            if (CheckServer())
                NetworkHelper.ModifySyncVar(_collectorId, value, OnCollectorIdChanged);
        }
    }

    public bool IsCollected => CollectorId != 0;

    /// <summary>Does nothing on a client.</summary>
    public void Reset()
    {
        if (!World.Network.ServerActive)
            return;
        Energy = 0;
        CollectorId = 0;
    }

    private void OnCollectorIdChanged(uint oldValue, uint newValue)
    {
        // A change from 0 to 7 raises the event; the change from 7 back to 0 in Reset does not.
        if (oldValue != newValue && newValue != 0)
            Collected?.Invoke();
    }
}
