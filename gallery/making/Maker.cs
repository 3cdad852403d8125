using Engine;

namespace Gallery.Making;

/// <summary>Generates the sounds and pictures of the game in its content folder.</summary>
internal static class Maker
{
    public static void Run(string content)
    {
        foreach (var (name, shape) in Icons.All().Concat(GameIcons.All()))
            new Picture(128).Add(shape.Moved(0, 0, 0.94f), Color.White).Write(PathOf(content, "icons", name + ".png"));
        foreach (var (name, picture) in Pictures.All())
            picture().Write(PathOf(content, "pictures", name + ".png"));
        ProgramIcon.Write(PathOf(content, "pictures", "icon.ico"));
        Parallel.ForEach(Effects.All().Concat(RobotSounds.All()).Concat(AbilitySounds.All()).Concat(Voices.All()).Select(effect => (effect.Name, Channels: new[] { effect.Sound })).Concat(Music.All()), made =>
            SoundFile.Write(PathOf(content, "sounds", made.Name + ".qoa"), made.Channels));
    }

    /// <summary>The path of a file; its folder is created if necessary.</summary>
    public static string PathOf(string content, string folder, string name)
    {
        var path = Path.Combine(content, folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }
}
