/*
 * Encodes channels as one QOA stream: a file header, then frames of up to 5120 samples per
 * channel, each frame with a header, the predictor state of each channel and the slices. Write
 * drives this and asks Slice for 64 bits per twenty samples. One Memory per channel carries the
 * predictor from slice to slice and across frames, so slices must be made in the order of time.
 * The first channel's length is used for all, so no other may be shorter.
 */
using System.Buffers.Binary;

namespace Gallery.Making;

/// <summary>
/// Writes sounds as QOA files, a fifth the size of uncompressed ones: each sample is predicted from the last four, and
/// the error of the prediction is stored in three bits; twenty samples share a scale.
/// </summary>
internal static class SoundFile
{
    private const int SliceLength = 20, FrameLength = 256 * SliceLength;
    /// <summary>
    /// The values grow with the power 2.75: 1, then 7 (from 6.73), up to 2048 for sixteen.
    /// </summary>
    private static readonly int[] Scales = [.. Enumerable.Range(1, 16).Select(number => (int)Math.Round(Math.Pow(number, 2.75)))];
    private static readonly double[] Steps = [0.75, -0.75, 2.5, -2.5, 4.5, -4.5, 7, -7];
    /// <summary>
    /// The index is the error in units of the scale, from -8 to 8, plus 8. An error of 3 gives
    /// index 11, code 2 and so the step 2.5.
    /// </summary>
    private static readonly int[] Codes = [7, 7, 7, 5, 5, 3, 3, 1, 0, 0, 2, 2, 4, 4, 6, 6, 6];

    public static void Write(string path, params Sound[] channels)
    {
        using var file = File.Create(path);
        var length = channels[0].Samples.Length;
        file.Write("qoaf"u8);
        Write(file, (ulong)length, 4);
        var memories = channels.Select(_ => new Memory()).ToArray();
        for (var start = 0; start < length; start += FrameLength)
        {
            var count = Math.Min(FrameLength, length - start);
            // Rounds up, so that 21 samples take two slices.
            var slices = (count + SliceLength - 1) / SliceLength;
            Write(file, (ulong)channels.Length, 1);
            Write(file, Sound.Rate, 3);
            Write(file, (ulong)count, 2);
            // The frame's size in bytes: two channels with 256 slices each make 8 + 2 * (16 +
            // 2048) = 4136.
            Write(file, (ulong)(8 + channels.Length * (16 + 8 * slices)), 2);
            foreach (var memory in memories)
            {
                foreach (var value in memory.History.Concat(memory.Weights))
                    Write(file, (ushort)value, 2);
            }

            for (var at = start; at < start + count; at += SliceLength)
            {
                for (var channel = 0; channel < channels.Length; channel++)
                    Write(file, Slice(channels[channel].Samples.AsSpan(at, Math.Min(SliceLength, start + count - at)), ref memories[channel]), 8);
            }
        }
    }

    /// <summary>Tries all scales and uses the one with the smallest error.</summary>
    private static ulong Slice(ReadOnlySpan<float> samples, ref Memory memory)
    {
        var (best, bestError, after) = (0ul, double.MaxValue, memory);
        for (var scale = 0; scale < Scales.Length; scale++)
        {
            // Learn changes the arrays in place, so each scale needs its own copy of the same
            // starting state.
            var tried = memory.Copy();
            var slice = (ulong)scale;
            var error = 0.0;
            foreach (var sample in samples)
            {
                var wanted = (int)Math.Round(Math.Clamp(sample, -1, 1) * 32767);
                var foretold = tried.Foretell();
                var code = Codes[Math.Clamp(Rounded((double)(wanted - foretold) / Scales[scale]), -8, 8) + 8];
                var correction = Rounded(Scales[scale] * Steps[code]);
                // The predictor learns from the value that a decoder will get, not from the wanted
                // one; otherwise the two would drift apart.
                var got = Math.Clamp(foretold + correction, short.MinValue, short.MaxValue);
                error += (double)(wanted - got) * (wanted - got) + tried.Danger;
                tried.Learn(got, correction);
                slice = slice << 3 | (uint)code;
            }

            // The scale takes four bits and twenty codes take sixty. A shorter last slice is moved
            // up to the same place: with five samples, by 45 bits.
            if (error >= bestError)
                continue;
            (best, bestError, after) = (slice << 3 * (SliceLength - samples.Length), error, tried);
        }

        memory = after;
        return best;
    }

    private static int Rounded(double value) => (int)Math.Round(value, MidpointRounding.AwayFromZero);

    private static void Write(Stream file, ulong value, int bytes)
    {
        Span<byte> all = stackalloc byte[8];
        BinaryPrimitives.WriteUInt64BigEndian(all, value);
        file.Write(all[(8 - bytes)..]);
    }

    /// <summary>The last four samples, and their weights in the prediction of the next one.</summary>
    private sealed class Memory
    {
        public int[] History { get; private init; } = new int[4];

        /// <summary>
        /// At first the prediction continues a straight line, twice the last sample minus the one
        /// before: 100 and 110 foretell 120.
        /// </summary>
        public int[] Weights { get; private init; } = [0, 0, -(1 << 13), 1 << 14];

        /// <summary>A penalty for large weights, which must fit into the 16 bits of the file.</summary>
        public double Danger
        {
            get
            {
                // The starting weights give 1280 after the shift, below 0x8ff (2303), so they cost
                // nothing.
                var sum = 0L;
                for (var i = 0; i < 4; i++)
                    sum += (long)Weights[i] * Weights[i];
                return Math.Pow(Math.Max((sum >> 18) - 0x8ff, 0), 2);
            }
        }

        public Memory Copy() => new() { History = [.. History], Weights = [.. Weights] };

        public int Foretell() => (History[0] * Weights[0] + History[1] * Weights[1] + History[2] * Weights[2] + History[3] * Weights[3]) >> 13;

        public void Learn(int sample, int correction)
        {
            // The weights follow the signs of the samples that made the prediction, so they must
            // change before the history moves on.
            for (var i = 0; i < 4; i++)
                Weights[i] += History[i] < 0 ? -(correction >> 4) : correction >> 4;
            (History[0], History[1], History[2], History[3]) = (History[1], History[2], History[3], sample);
        }
    }
}
