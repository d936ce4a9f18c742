/*
 * Changes the language in the settings, which restarts the game, and checks that the same account
 * returns to its city with the new locale.
 */
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.Logins;
using Tarvenor.Injection;

namespace Tarvenor.Play.Tests;

public sealed class LanguageTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Another_language_brings_the_player_back_into_the_same_city()
    {
        _play.PlayUntilCity();
        string account = _play.Get<LoginModel>().UserName;
        _play.Click("More");
        _play.Until(() => _play.Sees("Language"), "among the settings");
        _play.Click("Language");
        _play.Until(() => _play.Sees("Deutsch"), "asked for a language");
        _play.Click("Deutsch");
        _play.Until(() => _play.Sees("Change the language?"), "asked whether to start again");
        _play.Click("Yes");
        // The old game must be gone first, or the next wait would be met by the city that is being
        // left.
        _play.Until(() => Context.Root == null, "out of the game");
        _play.Until(() => Context.Root != null && _play.Application is { InsideCity: true, InSceneTransition: false }, "back in the city");
        Assert.Equal((account, Locale.de_DE), (_play.Get<LoginModel>().UserName, LocalizationData.Instance.GetLocale()));
        // German groups thousands with a point, so this shows that the current culture has changed
        // too.
        Assert.Equal("1.234", $"{1234:N0}");
    }
}
