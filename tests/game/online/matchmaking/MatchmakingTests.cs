/*
 * Runs the cloud matchmaking service against the local matchmaker, so tickets pass through the
 * real client code without a cloud. The constructor installs the local services and builds the
 * service on the matchmaker resolved from the same container. The tests then change that
 * matchmaker's offer, or make the service line fail, and read the outcome from the ticket's
 * status.
 */
namespace Vortane.Tests;

public sealed class MatchmakingTests : IDisposable
{
    private readonly World _world = new();
    private readonly LocalMatchmaker _matchmaker;
    private readonly CloudMatchmakingService _service;

    public MatchmakingTests()
    {
        _world.Container.Install(new LocalServices(ProfileFile.InMemory()));
        _matchmaker = _world.Container.Resolve<LocalMatchmaker>();
        using (_world.Enter())
            _service = new CloudMatchmakingService(_matchmaker, new Player(), LoggerFactory.CreateLogger<CloudMatchmakingService>());
    }

    public void Dispose()
    {
        // The service is built and disposed inside its world, and must go before the world does.
        using (_world.Enter())
            _service.Dispose();
        _world.Dispose();
    }

    [Fact]
    public async Task SearchEndsWithTheFirstFinalAnswer()
    {
        // Without an offer there is no final answer, so the search has to be still open at the
        // first check.
        _matchmaker.Offer = null;
        ITicketData? found = null;
        var search = _world.Run(async () =>
        {
            var ticket = await _service.CreateTicketAsync(new TicketOptions(new MissionConfig { Id = "pier" }, null!, 0, null, [], new Dictionary<EquipmentType, int>()));
            found = await _service.GetTickedDataWithResultingStatusAsync(ticket, 500);
        });
        Assert.False(search.IsCompleted);
        // The offer is set while the search is already waiting. The wait must notice it without a
        // new ticket.
        _matchmaker.Offer = new MatchOffer(MatchSearch.Found, "match", "10.0.0.1");
        await search;
        Assert.Equal((TicketStatus.Found, new MatchAssignment("match", "10.0.0.1", null)), (found!.Status, found.Assignment));
    }

    [Fact]
    public async Task FailuresShowInTheStatusOnly()
    {
        // Each call now fails, yet creating, asking and deleting must not throw: an exception
        // inside the awaited block would fail the test.
        _world.Container.Resolve<ServiceLine>().FailureOf = _ => new ServiceException(ServiceException.Unavailable, "away");
        await _world.Run(async () =>
        {
            var ticket = await _service.CreateTicketAsync(new TicketOptions(new MissionConfig { Id = "pier" }, null!, 0, null, [], new Dictionary<EquipmentType, int>()));
            Assert.Equal("", ticket.Id);
            Assert.Equal(TicketStatus.Failed, (await _service.GetTicketDataAsync(ticket)).Status);
            await _service.DeleteTicketAsync(ticket);
        });
    }

    private sealed class Player : IPlayerIdStorage
    {
        public string? PlayerId => "ann";
    }
}
