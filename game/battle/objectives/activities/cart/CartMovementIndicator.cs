namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>Shows how many heroes push the cart, or that it rolls back.</summary>
public abstract class CartMovementIndicator : SceneComponent
{
    public abstract int InvadersCount { get; set; }

    /// <summary>Hides the indication until the count changes.</summary>
    public abstract void DisableIndication();

    /// <summary>Shows the present count.</summary>
    public abstract void EnableIndication();
}

/// <inheritdoc/>
public abstract class CartMovementIndicator<T> : CartMovementIndicator where T : class, ISmoothActivator
{
    [Authored] private T _backwardIndication = null!;

    /// <summary>One for each hero who pushes.</summary>
    [Authored] private T[] _forwardIndications = [];

    private int _invadersCount;

    public override int InvadersCount
    {
        get => _invadersCount;
        set
        {
            if (_invadersCount == value)
                return;
            _invadersCount = value;
            UpdateObjects();
        }
    }

    public override void DisableIndication()
    {
        _backwardIndication.Deactivate();
        foreach (var indication in _forwardIndications)
            indication.Deactivate();
    }

    public override void EnableIndication() => UpdateObjects();

    protected virtual void UpdateObjects()
    {
        _backwardIndication.SetActive(_invadersCount == 0);
        for (var i = 0; i < _forwardIndications.Length; i++)
            _forwardIndications[i].SetActive(i < _invadersCount);
    }
}
