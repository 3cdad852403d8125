/*
 * Brings downed units back on the server in two ways: Reanimate writes the health itself and
 * raises Reanimated, while SelfReanimateAllPlayers only tells the mechanic of each dead player to
 * do it and raises no event here.
 */
namespace Vortane.Core.Services;

/// <inheritdoc cref="IReanimationService"/>
public sealed class ReanimationService : NetComponent, IReanimationService
{
    private ReanimationSettings _reanimationSettings = null!;
    private PlayerCollectionDecorator _playerCollection = null!;

    public event Action<uint>? Reanimated;

    [Inject]
    public void ComponentConstructor(ReanimationSettings reanimationSettings, PlayerCollectionDecorator playerCollection) =>
        (_reanimationSettings, _playerCollection) = (reanimationSettings, playerCollection);

    public void Reanimate(IReanimated reanimated)
    {
        if (!CheckServer())
            return;
        // The old health is replaced, not added to: a maximum of 200 and a ratio of 0.5 give 100.
        reanimated.State.Health = reanimated.State.MaxHealth * _reanimationSettings.ReanimatedHealthRatio;
        // A unit without a network identity is announced as 0.
        Reanimated?.Invoke(reanimated.Identity?.NetId ?? 0);
    }

    public void SelfReanimateAllPlayers()
    {
        if (!CheckServer())
            return;
        foreach (var player in _playerCollection)
        {
            if (player.UnitNetworkState.IsDead)
                player.ReanimationMechanic.SetSelfReanimation();
        }
    }
}
