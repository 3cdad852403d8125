using System.Diagnostics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The window of one world: ticks it with real time, draws what it shows, ends when it has ended.</summary>
public sealed class GameWindow(World world, string title)
{
    public void Run()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.Msaa4xHint);
        Raylib.InitWindow(1280, 720, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetTargetFPS(60);
        world.Drawing += Draw;
        var clock = Stopwatch.StartNew();
        var last = clock.Elapsed;
        while (!world.HasEnded)
        {
            if (Raylib.WindowShouldClose())
                world.Quit();
            var now = clock.Elapsed;
            world.Tick((float)(now - last).TotalSeconds);
            last = now;
        }

        Raylib.CloseWindow();
    }

    private static void Draw()
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(new Raylib_cs.Color(16, 22, 34, 255));
        Raylib.EndDrawing();
    }
}
