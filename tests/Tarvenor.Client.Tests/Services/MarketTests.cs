using Tarvenor.Services.Markets;

namespace Tarvenor.Client.Tests.Services;

public sealed class MarketTests
{
    [Theory]                     // for −1 0 1 2 3 4 5 10 11 12 19 20 21 22 100 101 104 111
    [InlineData(Locale.ar_AE, "501233334444445534")]
    [InlineData(Locale.ru_RU, "220111222222012012")]
    [InlineData(Locale.pl_PL, "220111222222212212")]
    [InlineData(Locale.ro_RO, "210111111112222111")]
    [InlineData(Locale.sl_SI, "001233000000000130")]
    [InlineData(Locale.lt_LT, "220111122222012012")]
    [InlineData(Locale.sk_SK, "220111222222222222")]
    [InlineData(Locale.fr_FR, "000111111111111111")]
    [InlineData(Locale.en_US, "110111111111111111")]
    [InlineData((Locale)40, "000000000000000000")]
    public void Plural_forms(Locale locale, string forms) =>
        Assert.Equal(forms, string.Concat(new[] { -1, 0, 1, 2, 3, 4, 5, 10, 11, 12, 19, 20, 21, 22, 100, 101, 104, 111 }.Select(locale.PluralForm())));

    [Theory]
    [InlineData("en", Locale.en_US, "us")]
    [InlineData("sr", Locale.hr_HR, "hr")]
    [InlineData("ar", Locale.ar_AE, "ae")]
    [InlineData("uk", Locale.Unknown, "en")]
    public void From_the_device_to_its_market(string language, Locale locale, string market) =>
        Assert.Equal((locale, market), (LocaleExtensions.ToLocale(language), locale.ToMarketId()));

    [Fact]
    public void Every_language_of_the_game_has_a_market() =>
        Assert.Equal(["None"], Enum.GetNames<Tarvenor.Frame.Locales.Locale>().Except(Enum.GetNames<Locale>()));
}
