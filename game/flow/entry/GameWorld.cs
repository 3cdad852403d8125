namespace Vortane.Core;

/// <summary>Sets up a world for the game, in the program and in tests.</summary>
public static class GameWorld
{
    /// <summary>Holds the services and the canvas that outlive every other scene.</summary>
    public const string ProjectScene = "project";

    /// <summary>The game's data; one serves any number of worlds.</summary>
    /// <param name="first">Sources with priority over the folder, such as newer downloaded files.</param>
    public static Content OpenContent(string folder, params IContentSource[] first) =>
        new([.. first, new ContentFolder(folder)], typeof(GameWorld).Assembly, typeof(IIdentifiable<>).Assembly);

    /// <summary>Installs the services, creates the permanent canvas and enters the first state.</summary>
    public static void Start(World world, bool asServer = false) =>
        world.Start(world.Content.LoadNow<SceneAsset>(ProjectScene), entry: asServer ? GameStartup.InitializeServer : GameStartup.Initialize);
}
