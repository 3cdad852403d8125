/*
 * Checks the player's nickname and picture through PlayerService: what a change of name costs,
 * which names are turned down, what survives a restart and when a picture is unlocked. Most tests
 * share one player and service, which xUnit builds anew for every test case, so names and balances
 * don't leak between rows. Names are set through Rename, which starts the change without waiting
 * for a result; the tests then read the stored name and the gem balance.
 */
namespace Vortane.Tests;

public sealed class ProfileTests : IDisposable
{
    private readonly TestPlayer _player = new();
    private readonly PlayerService _service;

    public ProfileTests() => _service = _player.Get<PlayerService>();

    public void Dispose() => _player.Dispose();

    /// <summary>The first change is free, each later one costs gems; the player has enough for one.</summary>
    [Theory]
    [InlineData("Teacup", "Teacup", false)]
    [InlineData("a#b", "a#b", false)]
    [InlineData("Teacup,Flask", "Flask", true)]
    [InlineData("Teacup,Flask,Knots", "Flask", true)]
    [InlineData("Teacup,Teacup", "Teacup", false)]
    [InlineData("Teacup,x", "Teacup", false)]
    [InlineData("Teacup,  ", "Teacup", false)]
    [InlineData("Teacup,Two\nlines", "Teacup", false)]
    [InlineData("Teacup,A name that is longer than thirty letters", "Teacup", false)]
    public void NamesCostWhatTheySay(string names, string expected, bool hasPaid)
    {
        // The price comes from the game's own config, so the test holds when the price is changed
        // there.
        var price = GameContent.All.LoadNow<PlayerConfig>("configs/profile/player").NicknameConfig.EditPrice.Count;
        _player.Run(() =>
        {
            // Takes away the 50 gems of a new player first, so that exactly one paid change can be
            // afforded. With "Teacup,Flask,Knots" the first is free, the second takes everything
            // and the third is turned down.
            _player.Get<CurrencyService>().Deduct("HARD_CURRENCY", 50);
            _player.Get<CurrencyService>().Add("HARD_CURRENCY", price);
        });
        foreach (var name in names.Split(','))
            Rename(name);
        Assert.Equal((expected, hasPaid ? 0 : price), (_service.GetNickname().Nickname, _player.Balance("HARD_CURRENCY")));
    }

    [Theory]
    [InlineData(null, "Spieler")]
    [InlineData("Teacup", "Teacup")]
    public void OnlyTheDefaultNameIsTranslated(string? chosen, string expected)
    {
        // Null leaves the player with the default name, the only one that has to follow the
        // language.
        if (chosen is not null)
            Rename(chosen);
        _player.Run(() => _player.Get<LanguageService>().SetCurrentLanguage("Deutsch"));
        Assert.Equal(expected, _service.GetNickname().Nickname);
    }

    [Fact]
    public void KilledProgramKeepsTheNewNameAndItsPrice()
    {
        var profile = ProfileFile.InMemory();
        using var player = new TestPlayer(profile);
        player.Run(() => player.Get<PlayerService>().SetNicknameAsync("Teacup").Forget());
        player.Run(() => player.Get<PlayerService>().SetNicknameAsync("Flask").Forget());
        // The first player is still open here, so the second one finds only what was written to
        // the profile without an orderly end.
        using var next = new TestPlayer(profile);
        Assert.Equal(("Flask", player.Balance("HARD_CURRENCY")), (next.Get<PlayerService>().GetNickname().Nickname, next.Balance("HARD_CURRENCY")));
    }

    [Fact]
    public void RefusedNameCostsNothing()
    {
        Rename("Teacup");
        // Set only after the first name went through, so the free change is used up and "Flask"
        // would have cost gems. The 50 gems below show that a refused call takes none.
        _player.Line.FailureOf = call => call == "LocalAccounts.SetName" ? new ServiceException(ServiceException.Refused, "Taken.") : null;
        _player.ExpectError("rejected the nickname 'Flask'");
        _player.ExpectError("Taken.");
        Rename("Flask");
        Assert.Equal(("Teacup", 50), (_service.GetNickname().Nickname, _player.Balance("HARD_CURRENCY")));
    }

    [Fact]
    public void PictureComesWithItsHero()
    {
        var boje = _service.AvatarConfigs["boje"];
        Assert.True(_service.IsAvatarViewed(_service.AvatarConfigs["fenna"]));
        Assert.True(_service.IsAvatarLocked(boje) && !_service.IsAvatarViewed(boje));
        _player.Run(() =>
        {
            // The hero has to come first, because her picture stays locked until she is owned.
            _player.Get<HeroService>().Add("boje");
            _service.SelectAvatar("boje");
            _service.SetAvatarViewed(boje);
        });
        Assert.True(!_service.IsAvatarLocked(boje) && _service.IsAvatarViewed(boje));
        Assert.Equal(boje, _service.GetSelectedAvatar());
        Assert.Throws<ArgumentException>(() => _service.SelectAvatar("nobody"));
    }

    /// <summary>
    /// The task is not handed back, so a refusal shows only in the name, the balance or an expected
    /// error.
    /// </summary>
    private void Rename(string name) => _player.Run(() => _service.SetNicknameAsync(name).Forget());
}
