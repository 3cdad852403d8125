namespace Engine;

public static class DeviceExtensions
{
    /// <summary>
    /// Opens a web address in the player's browser, and returns whether it did. Only web addresses are accepted: they come
    /// from content and services, and other ones could start a program on the player's machine.
    /// </summary>
    public static bool OpenAddress(this IDevice device, string? address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || (page.Scheme != Uri.UriSchemeHttp && page.Scheme != Uri.UriSchemeHttps))
            return false;
        device.Browse(page);
        return true;
    }

    /// <summary>The value after an option of the command line, such as "-port"; "" if it has none, null without the option.</summary>
    public static string? Option(this IDevice device, string name)
    {
        var arguments = device.Arguments;
        for (var i = 1; i < arguments.Count; i++)
        {
            if (arguments[i] == name)
                return i + 1 < arguments.Count && !arguments[i + 1].StartsWith('-') ? arguments[i + 1] : "";
        }

        return null;
    }
}
