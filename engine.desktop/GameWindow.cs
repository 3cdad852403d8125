using System.Diagnostics;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The window of one world: ticks it with real time, draws what it shows, ends when it has ended.</summary>
public sealed class GameWindow(World world, string title, Quality? quality = null)
{
    public void Run()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ((quality ?? Quality.Low).Smooths ? ConfigFlags.Msaa4xHint : 0));
        Raylib.InitWindow(1280, 720, title);
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetTargetFPS(60);
        using (var scene = new SceneRenderer(quality ?? Quality.Low))
        {
            world.Drawing += () =>
            {
                Raylib.BeginDrawing();
                scene.Draw(world, Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
                Raylib.EndDrawing();
            };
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
        }

        Raylib.CloseWindow();
    }
}
