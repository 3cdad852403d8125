namespace Gallery;

public static class Pages
{
    public static List<IPage> All() => [new TypePage(), new LineUpPage(), new BattlePage(), new EffectsPage(), new CrowdPage()];
}
