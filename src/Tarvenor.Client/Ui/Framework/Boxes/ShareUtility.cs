using System.Globalization;
using Tarvenor.Frame;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Exports what the player wants to share: texts to the clipboard, pictures to the user's picture folder.</summary>
public static class ShareUtility
{
    static string Folder =>
        ClientSettings.Current.PictureFolder ?? Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify);

    public static void Share(string text, string url) => Device.CopyText($"{text}\n{url}");

    /// <summary>Returns the file's path, or null if it could not be written.</summary>
    public static string? SavePicture(byte[] png)
    {
        string file = Path.Combine(Folder, string.Create(CultureInfo.InvariantCulture, $"Tarvenor {DateTime.Now:yyyy-MM-dd HH.mm.ss}.png"));
        try
        {
            Directory.CreateDirectory(Folder);
            File.WriteAllBytes(file, png);
            return file;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineLog.Report(e, nameof(ShareUtility));
            return null;
        }
    }
}
