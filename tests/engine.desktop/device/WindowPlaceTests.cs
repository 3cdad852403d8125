/*
 * Checks the window's first size, which has a shape of 16 to 9: two thirds of a large screen, such
 * as 1280 by 720 on 1920 by 1080, but as much as fits where that would be too small.
 */
namespace Engine.Desktop.Tests;

public class WindowPlaceTests
{
    [Theory]
    [InlineData(3840, 2160, 2560, 1440)]
    [InlineData(1920, 1080, 1280, 720)]
    [InlineData(1280, 720, 1280, 720)]
    [InlineData(1024, 768, 1024, 576)]
    [InlineData(1080, 1920, 1079, 607)]
    public void BeginsInASizeThatTheScreenHasRoomFor(int screenWidth, int screenHeight, int width, int height) =>
        Assert.Equal((width, height), WindowPlace.StartSize(screenWidth, screenHeight));
}
