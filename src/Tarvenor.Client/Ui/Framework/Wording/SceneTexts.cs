using Tarvenor.Frame.Locales;

namespace Tarvenor.Ui.Framework.Wording;

/// <summary>The texts for scenes that are looked at alone, where no login has chosen a language.</summary>
public static class SceneTexts
{
    public static void Need()
    {
        if (!LocalizationManager.KeyExists("base.ui.OK")) new LoadLanguageCommand().Execute();
    }
}
