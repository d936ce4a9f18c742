namespace Tarvenor.Frame.Locales;

/// Tells the server which language the player reads.
public interface ILocaleService
{
    Promise SwitchLocale(int playerId, string locale);
}
