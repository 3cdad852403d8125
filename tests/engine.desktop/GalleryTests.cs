/*
 * Runs the gallery's pages and content through the engine without a window. Each page is opened in
 * a new world, ticked for a while and left by a key press, and a single line in the world's log
 * fails the test. Other tests compare what the content keys say about a type, and check whole
 * folders of content for complaints.
 */
using Gallery;

namespace Engine.Desktop.Tests;

public class GalleryTests
{
    /// <summary>
    /// Opened once and shared by all the worlds and checks here.
    /// </summary>
    private static readonly Content Content = GalleryContent.Open();

    /// <summary>
    /// One title for each page, so a failing page is named in the test's result.
    /// </summary>
    public static TheoryData<string> Titles => [.. Pages.All().Select(page => page.Title)];

    [Theory]
    [MemberData(nameof(Titles))]
    public void EveryPageOpensWithoutAWindow(string title)
    {
        using var world = new World(new WorldSettings { Content = Content });
        var pages = Pages.All();
        var turner = new PageTurner(world, pages);
        // Draw lists are only made if something listens to the event.
        world.Drawing += static () => { };
        // The index comes from the same list that the turner was given, so both count alike.
        using (world.Enter())
            turner.Show(pages.FindIndex(page => page.Title == title));
        // Four seconds of world time, so that errors which only come up while a page runs reach
        // the log too.
        for (var i = 0; i < 120; i++)
            world.Tick(1 / 30f);
        Assert.Empty(world.Log.Lines);

        // A text field that is open would keep the key.
        world.Input.TextFocus = null;
        world.Input.Write("<Keyboard>/rightArrow", true);
        world.Tick(1 / 30f);
        // The remainder covers the last page, from which the key leads back to page 0.
        Assert.Equal((pages.FindIndex(page => page.Title == title) + 1) % pages.Count, turner.Current);
        Assert.Empty(world.Log.Lines);
    }

    /// <summary>
    /// Runs of spaces are reduced to one before comparing, so the width of the columns doesn't
    /// matter.
    /// </summary>
    [Theory]
    [InlineData("MineConfig", "template needed the address of a Mine")]
    [InlineData("ParticleSystem", "space Local one of Local, World")]
    [InlineData("Burst", "count 10 a whole number")]
    public void TellsWhatContentCanSay(string type, string key) =>
        Assert.Contains(key, ContentKeys.Of(type).Select(line => string.Join(' ', line.Split(' ', StringSplitOptions.RemoveEmptyEntries))));

    [Theory]
    [InlineData("characters")]
    [InlineData("weapons")]
    [InlineData("materials")]
    [InlineData("effects")]
    [InlineData("icons")]
    [InlineData("pictures")]
    [InlineData("sounds")]
    public void WhatIsSeenAndHeardIsInOrder(string folder) => Assert.Empty(Content.Check(folder));
}
