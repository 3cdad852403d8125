using System.Text;

namespace Engine;

/// <summary>
/// Writes lines to a terminal on another thread: a terminal that is stopped, or that nobody reads, blocks its writers
/// for ever. What it does not take in time is left out.
/// </summary>
internal sealed class TerminalWriter : TextWriter
{
    private const int MostWaiting = 200_000;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(1);

    private readonly TextWriter _terminal;
    private readonly object _order = new();
    private char[] _waiting = new char[1024], _underWay = new char[1024];
    private int _count;
    private bool _isWriting;

    public TerminalWriter(TextWriter terminal)
    {
        _terminal = terminal;
        new Thread(Run) { Name = "Terminal", IsBackground = true }.Start();
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Flush();
    }

    public override Encoding Encoding => _terminal.Encoding;

    public override void Write(char letter) => Keep([letter], "");

    public override void WriteLine(ReadOnlySpan<char> line) => Keep(line, NewLine);

    /// <summary>Waits until all is written, or until the terminal has taken nothing for a while.</summary>
    public override void Flush()
    {
        lock (_order)
        {
            while ((_count > 0 || _isWriting) && Monitor.Wait(_order, Patience))
            {
            }
        }
    }

    private void Keep(ReadOnlySpan<char> text, ReadOnlySpan<char> end)
    {
        lock (_order)
        {
            var count = _count + text.Length + end.Length;
            if (count > MostWaiting)
                return;
            if (count > _waiting.Length)
                Array.Resize(ref _waiting, count * 2);
            text.CopyTo(_waiting.AsSpan(_count));
            end.CopyTo(_waiting.AsSpan(_count + text.Length));
            _count = count;
            Monitor.PulseAll(_order);
        }
    }

    private void Run()
    {
        while (true)
        {
            int count;
            lock (_order)
            {
                _isWriting = false;
                Monitor.PulseAll(_order);
                while (_count == 0)
                    Monitor.Wait(_order);
                (_waiting, _underWay) = (_underWay, _waiting);
                count = _count;
                _count = 0;
                _isWriting = true;
            }

            try
            {
                _terminal.Write(_underWay, 0, count);
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                // It has been closed, maybe before the program started. The game goes on without it.
            }
        }
    }
}
