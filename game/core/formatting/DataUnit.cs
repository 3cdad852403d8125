namespace Vortane.Infrastructure;

/// <summary>Units of data; each one's value is its size in bytes.</summary>
public enum DataUnit : long
{
    Byte = 1,
    KByte = 1_024,
    MByte = 1_048_576,
    GByte = 1_073_741_824,
}
