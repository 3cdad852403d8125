/*
 * Keeps a loot's item data and collector id in two SyncVars and turns their changes into plain
 * events. Writes pass through the property setters, which do nothing unless CheckServer succeeds.
 * The change handlers then compare old and new values before they raise DataChanged or Collected.
 */
namespace Vortane.Core;

/// <summary>What a piece of loot is, and which unit has collected it. Written by the server.</summary>
public sealed class LootState : NetComponent
{
    private readonly SyncVar<LootItemData> _data;
    private readonly SyncVar<uint> _collectorNetId;

    public LootState()
    {
        _data = new(OnDataChanged);
        _collectorNetId = new(OnCollectorChanged);
    }

    public event Action? Initialized;
    public event Action? Collected;
    public event Action? DataChanged;

    public bool IsInitialized { get; private set; }

    public LootItemData Data
    {
        get => _data.Value;
        set
        {
            if (CheckServer())
                NetworkHelper.ModifySyncVar(_data, value, OnDataChanged);
        }
    }

    /// <summary>0 while it is not collected.</summary>
    public uint CollectorNetId
    {
        get => _collectorNetId.Value;
        set
        {
            if (CheckServer())
                NetworkHelper.ModifySyncVar(_collectorNetId, value, OnCollectorChanged);
        }
    }

    public bool IsCollected => CollectorNetId != 0;

    /// <summary>Does nothing on a client.</summary>
    public void Reset()
    {
        if (!World.Network.ServerActive)
            return;
        Data = default;
        CollectorNetId = 0;
    }

    protected override void WhenServerStarts() => Initialize();

    protected override void WhenClientStarts()
    {
        // On a host the server start already initializes, so this check keeps Initialized from
        // being raised a second time.
        if (IsClientOnly)
            Initialize();
    }

    /// <summary>
    /// Becomes false only on a pure client; on a host the flag keeps its value.
    /// </summary>
    protected override void WhenClientStops() => IsInitialized &= !IsClientOnly;

    private void Initialize()
    {
        IsInitialized = true;
        Initialized?.Invoke();
    }

    private void OnDataChanged(LootItemData oldValue, LootItemData newValue)
    {
        if (!oldValue.Equals(newValue))
            DataChanged?.Invoke();
    }

    private void OnCollectorChanged(uint oldValue, uint newValue)
    {
        // Going from 0 to 7 raises Collected; going from 7 back to 0, as in Reset, does not.
        if (oldValue != newValue && newValue != 0)
            Collected?.Invoke();
    }
}
