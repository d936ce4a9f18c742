using Tarvenor.Engine.Testing;

namespace Tarvenor.Engine;

/// The window's clipboard, or, without a window, one of our own.
static class Clipboard
{
    static string s_text = "";

    static Clipboard() => Statics.OnReset(Reset);

    internal static Action<string> Write { get; set; } = Keep;
    internal static Func<string> Read { get; set; } = Kept;

    static void Keep(string text) => s_text = text;
    static string Kept() => s_text;

    static void Reset()
    {
        s_text = "";
        Write = Keep;
        Read = Kept;
    }
}
