namespace Gallery;

public static class Pages
{
    public static List<IPage> All() => [
        new TypePage(), new ColorsPage(), new WidgetsPage(), new IconsPage(), new MenuPage(),
        new LineUpPage(), new BattlePage(), new EffectsPage(), new GroundPage(), new SoundsPage(), new CrowdPage(),
    ];
}
