namespace Tarvenor.Frame.Locales;

public sealed class LoadLanguageCommand : Command
{
    /// <summary>In the order in which they are searched.</summary>
    static readonly string[] s_packages = ["base", "enums", "troops"];

    public override void Execute()
    {
        LocalizationData.Instance.ClearLanguagePackages();
        foreach (string package in s_packages) LocalizationData.Instance.LoadBaseLanguage(package);
    }
}
