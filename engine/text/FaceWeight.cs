/*
 * Names the weights of the typeface; Face uses the number as an index and the name to find the
 * font file.
 */
namespace Engine;

public enum FaceWeight : byte
{
    Thin,
    Light,
    Regular,
    Medium,
    SemiBold,
    Bold,
}
