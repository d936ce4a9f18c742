using System.Globalization;
using Tarvenor.Frame;

namespace Tarvenor.Ui.Framework.Boxes;

/// Hands over what a player wants to show to others. A desktop has no common place for that: texts go to the clipboard, pictures to his own ones.
public static class ShareUtility
{
    static string Folder =>
        ClientSettings.Current.PictureFolder ?? Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify);

    public static void Share(string text, string url) => Device.CopyText($"{text}\n{url}");

    /// Answers the file, or none if it could not be written.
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
