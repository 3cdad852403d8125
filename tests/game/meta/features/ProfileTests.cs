/*
 * Checks the player's name, with its price and refusals, and the picture that comes with a hero.
 * The test framework builds a new instance for each case, so each begins with a new TestPlayer and
 * its 50 gems. Changes go through Run, and the result is read back from the service and the
 * balance.
 */
namespace Vortane.Tests;

public sealed class ProfileTests : IDisposable
{
    private readonly TestPlayer _player = new();
    private readonly PlayerService _service;

    public ProfileTests() => _service = _player.Get<PlayerService>();

    public void Dispose() => _player.Dispose();

    /// <summary>The first change is free, each later one costs 50 gems; a new player has 50.</summary>
    [Theory]
    [InlineData("Teacup", "Teacup", 50)]
    [InlineData("a#b", "a#b", 50)]
    [InlineData("Teacup,Flask", "Flask", 0)]
    [InlineData("Teacup,Flask,Knots", "Flask", 0)]
    [InlineData("Teacup,Teacup", "Teacup", 50)]
    [InlineData("Teacup,x", "Teacup", 50)]
    [InlineData("Teacup,  ", "Teacup", 50)]
    [InlineData("Teacup,Two\nlines", "Teacup", 50)]
    [InlineData("Teacup,A name that is longer than thirty letters", "Teacup", 50)]
    public void NamesCostWhatTheySay(string names, string expected, int gems)
    {
        // For "Teacup,Flask,Knots" the first name is free, Flask takes the 50 gems, and Knots can
        // no longer be paid, so Flask stays. A repeated or invalid second name leaves both name
        // and gems alone.
        foreach (var name in names.Split(','))
            Rename(name);
        Assert.Equal((expected, gems), (_service.GetNickname().Nickname, _player.Balance("HARD_CURRENCY")));
    }

    [Fact]
    public void RefusedNameCostsNothing()
    {
        // Uses up the free change, so the refused name is one that would have cost 50 gems.
        Rename("Teacup");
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
            // The hero comes first, so his picture is unlocked by the time it is selected.
            _player.Get<HeroService>().Add("boje");
            _service.SelectAvatar("boje");
            _service.SetAvatarViewed(boje);
        });
        Assert.True(!_service.IsAvatarLocked(boje) && _service.IsAvatarViewed(boje));
        Assert.Equal(boje, _service.GetSelectedAvatar());
        // Throws wants exactly this type; a derived exception would fail the test.
        Assert.Throws<ArgumentException>(() => _service.SelectAvatar("nobody"));
    }

    /// <summary>
    /// Forget drops the task, so a refusal shows only in the log, the name and the gems.
    /// </summary>
    private void Rename(string name) => _player.Run(() => _service.SetNicknameAsync(name).Forget());
}
