using System.ComponentModel;

namespace Vortane.Core.Systems.Input.Devices;

/// <summary>
/// A virtual device: the sticks and buttons drawn on the screen write to it, and its controls are bound like those of a
/// keyboard. There is one for each world.
/// </summary>
public sealed class Mobile
{
    private readonly InputDevice _device = new("Mobile");
    private readonly InputControl[] _buttons;

    public Mobile()
    {
        _device.Add(ControlKind.Stick, "Stick").Add(ControlKind.Delta, "Delta").Add(ControlKind.Button, Enum.GetNames<MobileButton>());
        _buttons = [.. Enum.GetNames<MobileButton>().Select(name => _device[name])];
    }

    public static Mobile Current => Of(World.Current);

    public InputControl Stick => _device["Stick"];

    public InputControl Delta => _device["Delta"];

    public InputControl this[MobileButton button] =>
        Enum.IsDefined(button) ? _buttons[(int)button] : throw new InvalidEnumArgumentException(nameof(button), (int)button, typeof(MobileButton));

    /// <summary>The virtual device of a world. The first call connects it.</summary>
    public static Mobile Of(World world)
    {
        var mobile = world.Slot<Mobile>();
        if (!world.Input.Devices.Contains(mobile._device))
            world.Input.AddDevice(mobile._device);
        return mobile;
    }
}
