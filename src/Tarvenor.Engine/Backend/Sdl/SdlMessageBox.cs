using System.Text;
using SDL;
using static SDL.SDL3;

namespace Tarvenor.Engine;

/// <summary>Shows a native message box. It does not need a game window.</summary>
static unsafe class SdlMessageBox
{
    /// <summary>Blocks until the player answers. Returns the index of the button, or -1 if the box could not be shown or was closed.</summary>
    public static int Show(string title, string message, params ReadOnlySpan<string> buttons)
    {
        if (OperatingSystem.IsLinux()) UseUtf8();
        fixed (byte* titleText = Utf8(title), messageText = Utf8(message), firstText = Utf8(buttons[0]), lastText = Utf8(buttons[^1]))
        {
            var data = stackalloc SDL_MessageBoxButtonData[]
            {
                new() { flags = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT, buttonID = 0, text = firstText },
                new() { flags = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_ESCAPEKEY_DEFAULT, buttonID = 1, text = lastText },
            };
            var box = new SDL_MessageBoxData
            {
                flags = SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING | SDL_MessageBoxFlags.SDL_MESSAGEBOX_BUTTONS_LEFT_TO_RIGHT,
                title = titleText,
                message = messageText,
                numbuttons = buttons.Length,
                buttons = data,
            };
            int pressed = -1;
            return SDL_ShowMessageBox(&box, &pressed) ? pressed : -1;
        }
    }

    /// <summary>The box converts its texts by the locale of the environment.
    /// If that is not installed, a text would end before its first letter beyond ASCII.</summary>
    static void UseUtf8() => SDL_setenv_unsafe("LC_ALL", "C.UTF-8", 1);

    static byte[] Utf8(string text) => Encoding.UTF8.GetBytes(text + '\0');
}
