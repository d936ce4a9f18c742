/*
 * Reads facts about the build from built-in text files and keeps them in static fields. The first
 * access to any InfoType splits the version file into lines, and later ones use the stored array.
 * The memory threshold is loaded in the same lazy way from a file of its own. A statics reset
 * empties both, so values set from outside are lost and the files are read again.
 */
namespace Tarvenor.Frame.Devices;

/// <summary>Facts about this build.</summary>
public static class ApplicationInfo
{
    public const string CLIENT_VERSION = "clientVersion";
    const string VERSION_FILE_NAME = "version";
    const string ADDITIVE_SCENE_LOADING_FILE_NAME = "additive_scene_loading";
    const long ADDITIVE_SCENE_LOADING_THRESHOLD_DEFAULT = 1024;

    /// <summary>
    /// The number of each value is its line in the version file, counted from zero: Version is 5,
    /// the sixth line. Reordering the values would mix up the facts.
    /// </summary>
    public enum InfoType
    {
        Commit,
        BuildTime,
        BuildJobName,
        BranchName,
        BuildJobNumber,
        Version,
    }

    static string[]? s_infoDataStrings;
    static long? s_currentAdditiveSceneLoadingThreshold;

    static ApplicationInfo() => Statics.OnReset(() => (s_infoDataStrings, s_currentAdditiveSceneLoadingThreshold) = (null, null));

    public static string Name => "TARVENOR";
    public static string Commit => GetInfo(InfoType.Commit);
    public static string BuildTime => GetInfo(InfoType.BuildTime);
    public static string BuildJobName => GetInfo(InfoType.BuildJobName);
    public static string BranchName => GetInfo(InfoType.BranchName);
    public static string BuildJobNumber => GetInfo(InfoType.BuildJobNumber);
    public static string Version => GetInfo(InfoType.Version);

    /// <summary>Memory in megabytes from which city and world map stay loaded together.</summary>
    public static long AdditiveSceneLoadingThreshold
    {
        // A missing file or a text that is no whole number gives 1024.
        get => s_currentAdditiveSceneLoadingThreshold ??=
            long.TryParse(BuiltIn.Text(ADDITIVE_SCENE_LOADING_FILE_NAME)?.Text, out long threshold) ? threshold : ADDITIVE_SCENE_LOADING_THRESHOLD_DEFAULT;
        set => s_currentAdditiveSceneLoadingThreshold = value;
    }

    static string[] Infos => s_infoDataStrings ??= ReadInfos();

    public static string GetInfo(InfoType type) => Infos[(int)type];
    public static void SetInfo(InfoType type, string value) => Infos[(int)type] = value;

    /// <summary>One line for each; missing ones are empty.</summary>
    static string[] ReadInfos()
    {
        string[] lines = (BuiltIn.Text(VERSION_FILE_NAME)?.Text ?? "").Split('\n');
        // The array has one entry for each InfoType however short the file is, so GetInfo and
        // SetInfo stay within it. Trim also removes the carriage return of Windows line ends.
        return [.. Enum.GetValues<InfoType>().Select(type => lines.ElementAtOrDefault((int)type)?.Trim() ?? "")];
    }
}
