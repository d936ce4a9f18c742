namespace Tarvenor.Frame.Devices;

/// The system's clipboard.
public static class Clipboard
{
    const int MAX_CHARACTERS = 262_144;

    /// Of a longer text only the end is copied.
    public static void CopyTextToClipboard(string text) => Device.CopyText(text.Length > MAX_CHARACTERS ? text[^MAX_CHARACTERS..] : text);

    public static string CopyTextFromClipboard() => Device.ReadText();
}
