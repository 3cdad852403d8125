namespace Vortane.Tests;

public sealed class ContentTests
{
    [Fact]
    public void EverythingCanBeRead()
    {
        var errors = GameContent.OpenWithDifficulty().Check();
        Assert.True(errors.Count == 0, string.Join("\n", errors));
    }

    [Fact]
    public void EveryTextIsThereInEveryLanguage()
    {
        var languages = GameContent.All.LoadNow<TextSource>("texts").Languages;
        var terms = languages.Select(language => GameContent.All.Addresses.Where(address => address.StartsWith($"texts/{(language.Code == "de" ? "german" : "english")}/"))
            .SelectMany(address => GameContent.All.LoadNow<TextTable>(address).Texts.Keys).ToHashSet()).ToList();
        Assert.Empty(terms[0].Except(terms[1]).Concat(terms[1].Except(terms[0])));
    }
}
