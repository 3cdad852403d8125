/*
 * Follows one link spawner from Init to Deinit: its events switch the indicator on and off, and
 * while links are active the rank is read in each frame.
 */
namespace Vortane.Core.UI.Hud.Score;

/// <summary>Shows how many friends a player's hero has linked, as long as it has links.</summary>
public sealed class UILinkAbilityIndicator : SceneComponent
{
    private readonly Subscriptions _subscriptions = new();

    [Authored, Fill(From.Children, inactive: true)] private SpeedIndicator _speedIndicator = null!;

    private LinkSpawnerView? _linkSpawnerView;
    private bool _isLinkActive;

    public void Init(LinkSpawnerView linkSpawnerView)
    {
        Deinit();
        _linkSpawnerView = linkSpawnerView;
        _subscriptions.Add(linkSpawnerView.Started, (_, _) => SetLinkActive(true));
        _subscriptions.Add(linkSpawnerView.Finished, () => SetLinkActive(false));
        // Links may already be active when the card is bound, and Started would not tell of that.
        SetLinkActive(linkSpawnerView.IsActive);
    }

    public void Deinit()
    {
        _subscriptions.Dispose();
        _linkSpawnerView = null;
        SetLinkActive(false);
    }

    protected override void Frame()
    {
        // The spawner can be destroyed before Deinit is called, so its existence is checked each
        // time.
        if (_isLinkActive && _linkSpawnerView.Exists())
            _speedIndicator.Speed = _linkSpawnerView.LinkRank;
    }

    protected override void WhenDestroyed() => _subscriptions.Dispose();

    private void SetLinkActive(bool isActive)
    {
        _isLinkActive = isActive;
        if (_speedIndicator.Exists())
            _speedIndicator.SceneObject.Active = isActive;
    }
}
