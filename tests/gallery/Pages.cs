namespace Gallery;

public static class Pages
{
    public static List<IPage> All() => [new TypePage(), new LineUpPage(), new CrowdPage()];
}
