using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Velkora.Engine.Hosting;

sealed unsafe class WindowTextInput(GlWindow window) : ITextInput
{
    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public bool IsKeyboardShown => SDL_ScreenKeyboardShown(window.Handle);

    public void Start(SKRect caret)
    {
        var area = SKRectI.Round(caret);
        var place = new SDL_Rect { x = area.Left, y = area.Top, w = area.Width, h = area.Height };
        SDL_SetTextInputArea(window.Handle, &place, 0);
        if (!SDL_TextInputActive(window.Handle)) SDL_StartTextInput(window.Handle);
    }

    public void Stop() => SDL_StopTextInput(window.Handle);
}
