/*
 * Makes new pages on each call; their order matters, as the program starts with the first unless a
 * title is given.
 */
namespace Gallery;

public static class Pages
{
    public static List<IPage> All() => [
        new TypePage(), new ColorsPage(), new WidgetsPage(), new IconsPage(), new MenuPage(),
        new LineUpPage("Heroes", LineUpPage.Heroes, 1.4f, 4.4f), new LineUpPage("Robots", LineUpPage.Robots, 1.75f, 11),
        new BattlePage(), new EffectsPage(), new GroundPage(), new SoundsPage(), new CrowdPage(),
    ];
}
