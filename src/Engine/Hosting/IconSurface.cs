using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Velkora.Engine.Hosting;

/// <summary>A picture in the form that SDL needs to show it on the desktop.</summary>
sealed unsafe class IconSurface : IDisposable
{
    readonly SKBitmap pixels;

    public IconSurface(SKImage picture)
    {
        pixels = new SKBitmap(new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        picture.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        Handle = SDL_CreateSurfaceFrom(
            pixels.Width, pixels.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, pixels.GetPixels(), pixels.RowBytes);
    }

    public SDL_Surface* Handle { get; }

    public void Dispose()
    {
        SDL_DestroySurface(Handle);
        pixels.Dispose();
    }
}
