/*
 * Checks that loading a texture through the content is enough to have it decoded in the
 * background, without anything asking to draw it.
 */
using Gallery;

namespace Engine.Desktop.Tests;

public sealed class PicturesAheadTests
{
    [Fact]
    public void WhatTheContentReadsIsDecodedBeforeItIsDrawn()
    {
        var content = GalleryContent.Open();
        // Must exist before the texture is loaded, since it learns of it from the content.
        using var ahead = new PicturesAhead(content);
        Assert.False(ahead.TryNext(out _));
        var picture = content.LoadNow<Texture>("pictures/logo");

        Texture? decoded = null;
        Assert.True(SpinWait.SpinUntil(() => ahead.TryNext(out decoded), TimeSpan.FromSeconds(20)));
        Assert.Same(picture, decoded);
        var (pixels, levels) = ahead.Take(picture);
        // There are more pixels than the picture has, because the smaller levels follow the full
        // one in the same array.
        Assert.True(levels > 1 && pixels.Length > picture.Width * picture.Height);
    }
}
