namespace Engine.Network;

/// <summary>
/// A call that is being written, argument by argument. Without a writer it is dropped, but its arguments are still
/// checked.
/// </summary>
internal readonly struct OutgoingCall(NetCall call, NetComponent from, NetWriter? writer, int passed = 0)
{
    public OutgoingCall With<T>(T argument)
    {
        call.Check<T>(passed);
        writer?.Write(argument);
        return new OutgoingCall(call, from, writer, passed + 1);
    }

    public bool Send()
    {
        call.CheckCount(passed);
        if (writer is not null)
            from.World.Network.EndCall(from.NetObject, call);
        return true;
    }
}
