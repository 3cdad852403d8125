/*
 * Compares the containers of a dedicated server and of a client that has joined it: services of
 * one side must resolve there and be missing on the other.
 */
namespace Vortane.Tests;

public sealed class BattleFeatureTests
{
    [Fact]
    public void EachSideHasItsOwnServices()
    {
        using var battle = new TestBattle(dedicated: true);
        var client = ((BattleState)battle.Join().State!).BattleContainer;
        Type[] ofServers = [typeof(IConnectionInitializationStrategy), typeof(UnitSpawnFacade), typeof(ObjectCommandReceiverRepository)];
        Type[] ofClients = [typeof(BattleCamera), typeof(UIBattleMediator), typeof(IReadOnlyUnitViewPoolRepository)];
        Assert.All(ofServers, type => Assert.True(Has(battle.Services, type) && !Has(client, type), type.Name));
        Assert.All(ofClients, type => Assert.True(Has(client, type) && !Has(battle.Services, type), type.Name));

        // TryResolve answers null for a type it can't supply, so a missing service fails with its
        // type's name, not with an exception.
        static bool Has(Container container, Type type) => container.TryResolve(type) is not null;
    }
}
