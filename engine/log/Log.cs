using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// The log of the program. Any thread can write; all sinks get the entries in the same order. Writing never throws an
/// exception.
/// </summary>
public sealed class Log(params ILogSink[] sinks) : ILogFilter
{
    private const int Kept = 500;

    private readonly Lock _order = new();
    private readonly Queue<LogEntry> _recent = new();

    /// <summary>A battle logs the same texts a hundred times a second; each is only kept once.</summary>
    private readonly HashSet<string> _texts = [];

    private Exception? _lastFailure;

    /// <summary>The least severe type of entries that are kept.</summary>
    public LogType Filter { get; set; }

    /// <summary>Stamps the entries.</summary>
    public TimeProvider Time { get; init; } = TimeProvider.System;

    /// <summary>How many entries there have been. As long as it stays the same, so do <see cref="Recent"/> and <see cref="Lines"/>.</summary>
    public long Written { get; private set; }

    /// <summary>The last entries, newest last, without any sink: for the developer console.</summary>
    public IReadOnlyList<LogEntry> Recent
    {
        get
        {
            lock (_order)
                return [.. _recent];
        }
    }

    /// <summary>The last entries as text, for tests.</summary>
    public IReadOnlyList<string> Lines => [.. Recent.Select(entry => entry.ToString())];

    public bool Keeps(LogType type) => type >= Filter;

    public void Info(ReadOnlySpan<char> message, string? tag = null) => Write(LogType.Plain, message, tag);

    /// <inheritdoc cref="LogText"/>
    public void Info([InterpolatedStringHandlerArgument("")] LogText message, string? tag = null)
    {
        if (!message.IsKept)
            return;
        Write(LogType.Plain, message.Text, tag);
        message.Clear();
    }

    public void Warning(ReadOnlySpan<char> message, string? tag = null) => Write(LogType.Warning, message, tag);

    public void Error(ReadOnlySpan<char> message, string? tag = null) => Write(LogType.Error, message, tag);

    public void Exception(Exception failure, string? tag = null)
    {
        if (!Keeps(LogType.Exception))
            return;
        // A failure may be logged several times on its way up; its stack is worth reading once.
        var isKnown = ReferenceEquals(Interlocked.Exchange(ref _lastFailure, failure), failure);
        Keep(LogType.Exception, isKnown ? failure.Message : failure.ToString(), tag, failure);
    }

    private void Write(LogType type, ReadOnlySpan<char> message, string? tag)
    {
        if (!Keeps(type))
            return;
        lock (_order)
            Keep(type, TextOf(message), tag);
    }

    private void Keep(LogType type, string text, string? tag, Exception? failure = null)
    {
        lock (_order)
        {
            var entry = new LogEntry(type, text, OneLine(tag), failure) { Time = Time.GetUtcNow() };
            if (_recent.Count == Kept)
                _recent.Dequeue();
            _recent.Enqueue(entry);
            Written++;
            foreach (var sink in sinks)
            {
                try
                {
                    sink.Write(entry);
                }
                catch (Exception)
                {
                    // A sink that fails can't be logged, and must not stop the game.
                }
            }
        }
    }

    private string TextOf(ReadOnlySpan<char> message)
    {
        if (_texts.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(message, out var known))
            return known;
        if (_texts.Count == Kept)
            _texts.Clear();
        var text = OneLine(message.ToString());
        _texts.Add(text);
        return text;
    }

    /// <summary>Names come from players: one with a line break in it could pass for an entry of its own.</summary>
    [return: NotNullIfNotNull(nameof(message))]
    private static string? OneLine(string? message)
    {
        foreach (var letter in message ?? "")
        {
            if (LogLine.IsUnsafe(letter))
                return string.Create(message!.Length, message, (line, text) =>
                {
                    for (var i = 0; i < line.Length; i++)
                        line[i] = LogLine.IsUnsafe(text[i]) ? ' ' : text[i];
                });
        }

        return message;
    }
}
