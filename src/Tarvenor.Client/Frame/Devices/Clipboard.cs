namespace Tarvenor.Frame.Devices;

/// <summary>The system's clipboard.</summary>
public static class Clipboard
{
    const int MAX_CHARACTERS = 262_144;

    /// <summary>Of a longer text only the end is copied.</summary>
    public static void CopyTextToClipboard(string text) => Device.CopyText(text.Length > MAX_CHARACTERS ? text[^MAX_CHARACTERS..] : text);

    public static string CopyTextFromClipboard() => Device.ReadText();
}
