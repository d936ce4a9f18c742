/*
 * Stores the chosen locale, tells the server and the CRM service, then has the texts reloaded and
 * the player logged out. A name that is unknown, or "None", ends the command before anything has
 * changed.
 */
using Tarvenor.Frame.Logouts;
using Tarvenor.Frame.Prefs;
using Tarvenor.Model.Players;
using Tarvenor.Services.Campaigns;

namespace Tarvenor.Frame.Locales;

/// <summary>Changes the language and restarts the game, because texts that are already shown do not change.</summary>
public sealed class SwitchLocaleCommand : Command
{
    [Inject] public string LocaleName { get; set; }
    [Inject] public ILocaleService LocaleService { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public ICrmService CoreCrmService { get; set; }
    [Inject] public LoadLanguageSignal LoadLanguageSignal { get; set; }
    [Inject] public LogoutPlayerSignal LogoutPlayerSignal { get; set; }

    public override void Execute()
    {
        var locale = LocaleHelper.Parse(LocaleName);
        if (locale == Locale.None) return;
        TvPlayerPrefs.Locale = LocaleName;
        TvPlayerPrefs.Save();
        // Without player data the server is not told, but the rest still runs.
        if (PlayerModel.PlayerInfo is { } player) LocaleService.SwitchLocale(player.id, LocaleName);
        // Must precede `LoadLanguageSignal`, whose command picks files by the current locale:
        // "de_DE" gives "base.de_DE".
        LocalizationData.Instance.SetLocale(locale);
        CoreCrmService.ChangeLanguage(locale);
        LoadLanguageSignal.Dispatch();
        LogoutPlayerSignal.Dispatch();
    }
}
