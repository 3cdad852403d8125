/*
 * Drives a window's world frame by frame: Run shows a first frame, then repeats input, waiting
 * work and the next frame until the world has ended. Show is the single path for a frame, and
 * FramePace supplies the seconds that it passes to the world. While the player holds the window,
 * HeldWindow calls GoOn instead, so frames continue although Run is stuck.
 */
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Runs the frames of a window until its world has ended.</summary>
internal sealed class FrameLoop : IDisposable
{
    private readonly World _world;
    private readonly DesktopDevice _device;
    private readonly WindowPlace _place;
    private readonly FrameWatch _watch;
    private readonly SoundOutput _sound;
    private readonly ScreenOutput _screen;
    private readonly InputFeed _input;
    private readonly FramePace _pace;
    private readonly HeldWindow _held;
    private readonly ScreenSleep _sleep = new();

    public FrameLoop(World world, DesktopDevice device, WindowPlace place, FrameWatch watch, SoundOutput sound, ScreenOutput screen)
    {
        _world = world;
        _device = device;
        _place = place;
        _watch = watch;
        _sound = sound;
        _screen = screen;
        _input = new InputFeed(world);
        _pace = new FramePace(device);
        // It takes a method of _input, which must therefore be created first.
        _held = new HeldWindow(_input.Poll, GoOn);
    }

    public void Run()
    {
        Action resume = _world.ResumeReady;
        var meanwhile = () =>
        {
            _held.Look();
            _watch.RunBetween(resume);
        };
        // The first picture comes before everything else that is ready.
        Show(0);
        while (!_world.HasEnded)
        {
            if (_input.TakeWindowKey())
                _place.Toggle();
            _input.FollowCapture();
            // Called directly as well, so that ready work gets a turn in each round, however short
            // the wait is.
            meanwhile();
            Show(_pace.Wait(meanwhile));
        }
    }

    public void Dispose()
    {
        // The sound and screen outputs are left alone, because they belong to the caller that
        // passed them in.
        _held.Dispose();
        _sleep.Dispose();
    }

    /// <summary>Runs the next frame while the player holds the window and the loop has to wait.</summary>
    private void GoOn()
    {
        // The world can end while the window is still held, and it must not tick after that.
        if (!_world.HasEnded)
            Show(_pace.Wait());
    }

    private void Show(float seconds)
    {
        _place.KeepWholeScreen();
        // The size is set before the tick, so the world works with the current one; sound and
        // picture follow the tick to show its result.
        _device.SetScreen(Raylib.GetRenderWidth(), Raylib.GetRenderHeight(), _place.Screen.DotsPerInch);
        _pace.ScreenRate = _place.Screen.Rate;
        _watch.Begin();
        _world.Tick(seconds);
        _sound.Update();
        _screen.Update();
        _sleep.HoldOff(_device.KeepAwake);
    }
}
